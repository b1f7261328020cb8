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
        return faults.Count > 0 ? faults : [.. Load(bundles)];
    }

    static IEnumerable<Fault> Of(WorldMaker world) =>
    [
        .. LayoutRules.Faults(world),
        .. world.Design.Areas.SelectMany(area => area.Zones.SelectMany(zone => ZoneRules.Faults(zone, world.Zones[zone.Id].variants[0]))),
        .. world.Design.Areas.SelectMany(area => ShopRules.Faults(area, [.. area.Zones.Select(zone => world.Zones[zone.Id].variants[0])])),
        .. LabRules.Faults(world),
    ];

    /// <summary>Whatever the game itself has to say when it reads them.</summary>
    static IEnumerable<Fault> Load(Bundles bundles) => GameState.Load(new() { Content = bundles }).Server.queuedGenericMessages
        .Select(report => new Fault("the game", $"reports '{report.message}'. {report.details["details"]}", "See where it says so."));
}
