using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>
/// Turns "this stage lasts 20 minutes" into coins. It walks through a zone as a sensible player would, shop by shop in
/// step, and asks for every level and upgrade the same number of seconds of what the town earns by then. So a designer
/// moves a stage's length, a shop's income or an upgrade's strength, and all prices follow.
/// </summary>
public sealed class Prices
{
    readonly Zone zone;
    readonly int[] levels;
    readonly double[] factors;

    /// <summary>For each shop of the zone, the price of each of its levels.</summary>
    public readonly List<double>[] Levels;

    /// <summary>The price of each upgrade.</summary>
    public readonly Dictionary<Upgrade, double> Upgrades = [];

    public Prices(Zone zone, int[] startLevels, double[] startFactors)
    {
        (this.zone, levels, factors) = (zone, startLevels, startFactors);
        Levels = [.. zone.Shops.Select(_ => new List<double>())];
        foreach (var stage in zone.Stages) Walk(stage);
    }

    void Walk(Stage stage)
    {
        var upgrades = new Queue<Upgrade>(zone.Upgrades.Where(u => u.Stage == stage.Id));
        var order = Order(stage.LevelUps).ToList();
        var pause = order.Count / Math.Max(upgrades.Count, 1);
        for (var i = 0; i < order.Count; i++)
        {
            if (upgrades.Count > 0 && i % pause == 0) Buy(upgrades.Dequeue());
            var shop = order[i];
            Levels[shop].Add(Round(Income is 0 ? zone.StartCoins : Income * stage.Lasts / order.Count));
            levels[shop]++;
        }
    }

    void Buy(Upgrade upgrade)
    {
        Upgrades[upgrade] = Round(Income * upgrade.Costs);
        for (var i = 0; i < factors.Length; i++) factors[i] *= upgrade.Gift.IncomeFactor(zone.Shops[i].Id);
    }

    /// <summary>The shops take turns so that all reach their goal together.</summary>
    static IEnumerable<int> Order(int[] levelUps) => levelUps
        .SelectMany((count, shop) => Enumerable.Range(1, count).Select(n => (Shop: shop, Share: n / (double)count)))
        .OrderBy(step => step.Share)
        .Select(step => step.Shop);

    double Income => zone.Shops.Select((shop, i) => levels[i] == 0 ? 0
        : shop.Earns * levels[i] * Math.Pow(2, levels[i] / 10) * factors[i] / shop.RunSeconds).Sum();

    /// <summary>Three digits are enough for a price tag.</summary>
    static double Round(double coins)
    {
        var unit = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(coins, 1))) - 2));
        return Math.Max(1, Math.Round(coins / unit) * unit);
    }
}
