namespace Brassmoor.Model;

/// <summary>Using boosts. What is not a gift is paid first: from the inventory, or else with gems.</summary>
public sealed partial class BoostManager
{
    LevelState? Stage => Game.Outside.levelInFocus;

    /// <summary>Whether the shop has a place for the boost and some use for it.</summary>
    public static bool CanUseBoostOnShopState(ShopState shop, BoostType type) =>
        IsShopBoost(type) && shop.HasBoostSlotAvailable && !(IsEnergyBoost(type) && shop.hasInfiniteEnergy);

    /// <summary>What one costs in gems; an extension has its stage's price. 0: it is not for sale.</summary>
    public int BoostGemCost(BoostType type) => IsLevelExtension(type) ? Stage?.ExtraTimeGemCost(type) ?? 0 : kinds[type].GemCost;

    /// <summary>Puts a boost on a shop, in all areas of its world at once. False: it has no place there or cannot be paid.</summary>
    public bool UseShopBoost(ShopState shop, BoostType type, bool isPaid)
    {
        if (!CanUseBoostOnShopState(shop, type) || !Pay(type, isPaid))
            return false;
        if (IsSpeedBoost(type))
            shop.config.SaveRunPct();
        shop.config.AddBoost(new BoostInstance(shop.config, type, Game.ZvTime.NowMs + BoostDurationMs(type)));
        if (IsSpeedBoost(type))
            shop.config.LoadRunPct();
        if (IsEnergyBoost(type))
            shop.FillAndRunShop();
        shop.world.IsDirty = true;
        Tell(type, shop, isPaid);
        return true;
    }

    /// <summary>Pays what the stage's shops would earn in the warp's time if all of them ran without a pause.</summary>
    public bool UseTimeWarpBoost(BoostType type, bool isPaid)
    {
        if (!IsTimeWarp(type) || Stage is not { } stage || !Pay(type, isPaid))
            return false;
        stage.area.AddCoins(TimeWarpCoins(type), inFocus: true);
        stage.world.IsDirty = true;
        Tell(type, shop: null, isPaid);
        stage.area.claimableManager.ReportEvent(ClaimablesManagerEventType.UnlockTimeWarps);
        return true;
    }

    /// <summary>The coins that a warp would bring now.</summary>
    public double TimeWarpCoins(BoostType type) =>
        Stage?.shopStates.Sum(shop => Math.Floor(shop.CoinsPerSecond * TimeWarpSeconds(type))) ?? 0;

    /// <summary>Gives a timed stage more time. Extensions cannot be kept: they are bought as they are used.</summary>
    public bool UseLevelExtension(BoostType type, bool isPaid)
    {
        if (!IsLevelExtension(type) || Stage is not { IsTimed: true } stage || !Pay(type, isPaid))
            return false;
        stage.ExtendEndTimeByMinutes(stage.ExtraTimeMinutes(type));
        Tell(type, shop: null, isPaid);
        return true;
    }

    bool Pay(BoostType type, bool isPaid)
    {
        if (!isPaid)
            return true;
        if (Game.Inventory.BoostCount(type) > 0)
        {
            Game.Inventory.DecrementBoost(type);
            return true;
        }
        var cost = BoostGemCost(type);
        if (cost <= 0 || cost > Game.Inventory.gems)
            return false;
        Game.Inventory.SpendGems(cost, (GemSinkType)type);
        return true;
    }

    void Tell(BoostType type, ShopState? shop, bool isPaid)
    {
        (isPaid ? Stage?.boostsUsed : Stage?.adBoostsUsed)?.Add(type);
        // A warp or an extension that a lesson gives away counts too: a goal asks for the first one.
        if (isPaid || shop == null)
            (Game.Analytics.numUsed[type], Game.Player.IsDirty) = (Game.Analytics.NumUsed(type) + 1, true);
        Game.Audience.BoostUsed(type, shop, isPaid);
    }
}
