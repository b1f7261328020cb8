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
}
