using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>Turns the zones of an area into the files that the game reads.</summary>
public static class ZoneMaker
{
    public static IEnumerable<(Zone Zone, ZoneConfiguration Made)> Make(Area area)
    {
        var levels = area.Shops.ToDictionary(s => s.Id, _ => 0);
        var factors = area.Shops.ToDictionary(s => s.Id, _ => 1.0);
        foreach (var zone in area.Zones)
        {
            int[] start = [.. zone.Shops.Select(s => levels[s.Id])];
            var prices = new Prices(zone, [.. start], [.. zone.Shops.Select(s => factors[s.Id])]);
            yield return (zone, Describe(zone, start, prices));
            for (var i = 0; i < start.Length; i++) levels[zone.Shops[i].Id] += prices.Levels[i].Count;
            foreach (var shop in area.Shops) factors[shop.Id] *= zone.Upgrades.Aggregate(1.0, (all, u) => all * u.Gift.IncomeFactor(shop.Id));
        }
    }

    static ZoneConfiguration Describe(Zone zone, int[] startLevels, Prices prices) => new()
    {
        name = zone.Name,
        startLevel = zone.Stages[0].Id,
        endLevel = zone.Stages.Last(s => !s.IsEndless).Id,
        backgroundName = zone.Background,
        levelsScrollsBottomToTop = true,
        variants =
        [
            new ZoneConfigurationVariant
            {
                id = "control",
                zoneStartCoins = zone.StartCoins,
                levelConfigurations = [.. zone.Stages.Where(s => !s.IsEndless).Select(Describe)],
                shopProperties = [.. zone.Shops.Select((shop, i) => Describe(shop, startLevels[i], prices.Levels[i]))],
                zoneUnlockables = [.. zone.Upgrades.Select((u, i) => Describe(u, Id(zone, i), prices.Upgrades[u]))],
            },
        ],
    };

    static LevelConfiguration Describe(Stage stage) => new()
    {
        id = stage.Id,
        timeLimitMinutes = stage.LimitMinutes,
        levelUpsPerShop = stage.LevelUps,
    };

    static ZoneShopProperties Describe(Shop shop, int startLevel, List<double> costs) => new()
    {
        shopId = shop.Id,
        runTimeMs = (int)(shop.RunSeconds * 1000),
        runCoins = shop.Earns,
        startLevel = startLevel,
        endLevel = startLevel + costs.Count,
        startEnergySec = (int)shop.EnergySeconds,
        upgradeCosts = [.. costs],
    };

    static ClaimableDefinition Describe(Upgrade upgrade, string id, double cost) => new()
    {
        id = id,
        unlockLevel = upgrade.Stage,
        name = upgrade.Name,
        coinCost = cost,
        improvementShopId = upgrade.Gift.ShopId,
        improvementType = upgrade.Gift.Kind,
        improvementMultiplier = upgrade.Gift.AmountText,
    };

    /// <summary>Area, stage, and place among the upgrades of that stage: "1.4.1".</summary>
    static string Id(Zone zone, int index)
    {
        var stage = zone.Upgrades[index].Stage;
        return $"{zone.Area.Id}.{stage}.{zone.Upgrades.Take(index + 1).Count(u => u.Stage == stage)}";
    }
}
