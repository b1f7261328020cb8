namespace Brassmoor.Model;

public sealed partial class LevelState
{
    /// <summary>The shop whose next level pays back soonest; null when there is nothing to choose from.</summary>
    public ShopState? BestLevelUp
    {
        get
        {
            var (best, value, choices) = ((ShopState?)null, 0.0, 0);
            foreach (var shop in shopStates)
            {
                if (shop.currentLevel >= shop.EndLevelForStageId(id))
                    continue;
                choices++;
                if (shop.GainOfNextLevel / shop.LevelUpCost is var gain && gain > value)
                    (best, value) = (shop, gain);
            }
            return choices > 1 ? best : null;
        }
    }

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
