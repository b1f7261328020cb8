using Brassmoor.Model;

namespace Brassmoor.Campaign;

public static class LabRules
{
    public static IEnumerable<Fault> Faults(WorldMaker world)
    {
        if (world.Lab is not { } lab) yield break;
        var place = $"{world.Design.Bundle}/lab.md";
        foreach (var (id, name, _) in world.Design.Shops)
            if (lab.tracksByShop.Count(row => row.shopIds.Contains(id)) is var count and not 1)
                yield return new(place, $"{name} stands in {count} rows of the table 'Shops'.", "Each shop has exactly one.");
        if (lab.tracksByShop.Any(row => row.tracks.Length != Lab.NumTracks || row.tracks.Any(track => track.NumTiers == 0)))
            yield return new(place, "a shop has not three tracks with something to research.", "Fill its row, and the tracks that it names.");
        if (lab.unlockedTrackIndexesBase.Length > 0)
            yield return new(place, "a track is open from the start, which would empty a new player's science.", "Stages open them.");
        if (lab.scienceTickTimeSecBase <= 0 || lab.sciencePerTickBase <= 0)
            yield return new(place, "the lab earns nothing, or in no time.", "Give it 'science' and 'every'.");
    }
}
