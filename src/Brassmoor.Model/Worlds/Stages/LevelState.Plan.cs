namespace Brassmoor.Model;

public sealed partial class LevelState
{
    /// <summary>
    /// How far so many coins bring the stage's shops when the cheapest level is always bought first: their levels, in the
    /// zone's order. What the lab takes off the prices does not count.
    /// </summary>
    public int[] LevelsPurchasableWithCoins(double coins)
    {
        var levels = shopStates.Select(s => s.currentLevel).ToArray();
        while (Cheapest(levels) is var (shop, cost) && cost <= coins)
        {
            levels[shop]++;
            coins -= cost;
        }
        return levels;
    }

    (int Shop, double Cost) Cheapest(int[] levels)
    {
        var best = (Shop: 0, Cost: double.PositiveInfinity);
        for (var i = 0; i < levels.Length; i++)
        {
            var shop = shopStates[i];
            if (levels[i] < shop.EndLevelForStageId(id) && shop.upgradeCosts[levels[i] - shop.startLevel] < best.Cost)
                best = (i, shop.upgradeCosts[levels[i] - shop.startLevel]);
        }
        return best;
    }
}
