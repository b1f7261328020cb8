using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>Looks at the made bundles for everything that the game relies on but would not notice before it plays wrongly.</summary>
public static class Inspection
{
    /// <summary>All faults by our own rules. The game itself reads only what has none: it would stumble over them.</summary>
    public static IReadOnlyList<Fault> Faults(Bundles bundles)
    {
        List<Fault> faults = [.. bundles.Worlds.SelectMany(Of), .. StoryRules.Faults(bundles), .. EventRules.Faults(bundles),
            .. PrologueRules.Faults(bundles.Worlds[0])];
        if (faults.Count == 0)
            Load(bundles);
        return faults;
    }

    /// <summary>Whatever the game itself has to say against what it has read.</summary>
    public static void DemandSilence(GameState game, string place)
    {
        if (game.Server.queuedGenericMessages is [var report, ..])
            throw new Fault(place, $"the game reports '{report.message}'.", $"{report.details["details"]}".Split('\n')[0]);
    }

    static IEnumerable<Fault> Of(WorldMaker world) =>
    [
        .. LayoutRules.Faults(world),
        .. world.Design.Areas.SelectMany(area => area.Zones.SelectMany(zone => ZoneRules.Faults(zone, world.Zones[zone.Id].variants[0]))),
        .. world.Design.Areas.SelectMany(area => ShopRules.Faults(area, [.. area.Zones.Select(zone => world.Zones[zone.Id].variants[0])])),
        .. LabRules.Faults(world),
    ];

    static void Load(Bundles bundles)
    {
        DemandSilence(GameState.Load(new() { Content = bundles }), "the campaign");
        foreach (var made in bundles.Events)
            _ = new EventJourney(bundles, made);
    }
}
