namespace Brassmoor.Campaign;

/// <summary>Which stages and shops each zone has. Saves of all versions hold them by their numbers, so this never changes.</summary>
public static class LayoutRules
{
    static readonly Dictionary<int, (int First, int Last, int[] Shops)> zones = new()
    {
        [1] = (1, 6, [0, 4, 6]),
        [2] = (7, 14, [2, 6, 8, 13]),
        [3] = (15, 23, [0, 5, 8, 9]),
        [4] = (24, 33, [3, 9, 11, 5, 12]),
        [5] = (34, 45, [2, 4, 7, 11, 12]),
        [6] = (46, 58, [3, 1, 7, 12, 13]),
        [7] = (59, 72, [2, 5, 1, 8, 10, 14]),
        [8] = (73, 75, [3, 6, 11]),
        [9] = (76, 78, [0, 8, 10, 13]),
        [10] = (79, 81, [4, 5, 7, 12, 14]),
        [11] = (82, 85, [2, 1, 9, 10, 13, 14]),
        [101] = (86, 93, [101, 102, 103, 104]),
        [102] = (94, 104, [101, 107, 102, 106, 105]),
        [103] = (105, 115, [107, 108, 101, 105, 103]),
        [104] = (116, 125, [102, 108, 109, 104, 106, 110]),
        [105] = (126, 137, [111, 103, 107, 110, 109]),
        [106] = (138, 148, [109, 105, 104, 111, 101, 106]),
        [107] = (149, 153, [111, 108, 102]),
        [108] = (154, 158, [104, 107, 110]),
        [109] = (159, 165, [102, 110, 111, 107, 108, 104]),
    };

    public static IEnumerable<Fault> Faults(WorldMaker world)
    {
        if (world.Design.Bundle == "tutorialworld") yield break;
        foreach (var zone in world.Design.Areas.SelectMany(area => area.Zones))
        {
            if (!zones.TryGetValue(zone.Id, out var plan))
            {
                yield return new(zone.Place, $"there is no zone {zone.Id}.", $"The zones are {string.Join(", ", zones.Keys)}.");
                continue;
            }
            if (!zone.Stages.Where(stage => !stage.IsEndless).Select(stage => stage.Id).SequenceEqual(Enumerable.Range(plan.First, plan.Last - plan.First + 1)))
                yield return new(zone.Place, $"has not the stages {plan.First} to {plan.Last}, one after the other.", "Mend the column 'stage'.");
            if (!zone.Shops.Select(shop => shop.Id).SequenceEqual(plan.Shops))
                yield return new(zone.Place, $"has not the shops {string.Join(", ", plan.Shops)} in this order.", "Sort the columns of its table 'Stages'; the numbers are in 'shops.md'.");
        }
        foreach (var (id, _) in zones.Where(zone => zone.Key > 100 == (world.Design.Bundle == "world2") && !world.Zones.ContainsKey(zone.Key)))
            yield return new(world.Design.Bundle, $"has no zone {id}.", "Write it.");
    }
}
