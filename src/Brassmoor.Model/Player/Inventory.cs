namespace Brassmoor.Model;

/// <summary>What the player owns by number: gems, shop boosts and time warps.</summary>
public sealed partial class Inventory(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>The gem balance. Whatever changes it goes through the methods below.</summary>
    public int gems;

    /// <summary>How many there are of each kind that can be kept. Stage extensions are used as they are bought.</summary>
    public readonly SortedDictionary<BoostType, int> boosts = new()
    {
        [BoostType.CoinBoost1] = 0,
        [BoostType.CoinBoost2] = 0,
        [BoostType.CoinBoost3] = 0,
        [BoostType.SpeedBoost1] = 0,
        [BoostType.SpeedBoost2] = 0,
        [BoostType.SpeedBoost3] = 0,
        [BoostType.TimeWarp1] = 0,
        [BoostType.TimeWarp2] = 0,
        [BoostType.TimeWarp3] = 0,
        [BoostType.EnergyBoost1] = 0,
        [BoostType.EnergyBoost2] = 0,
        [BoostType.EnergyBoost3] = 0,
    };

    /// <summary>Something was unlocked since the inventory was last opened.</summary>
    public bool HasNewStuff;

    /// <summary>Any boost for a shop; time warps do not count.</summary>
    public bool HasAnyShopBoosts => boosts.Any(boost => boost.Value > 0 && BoostManager.IsShopBoost(boost.Key));

    public void AddGems(int gemsToAdd)
    {
        gems = Helpers.SafeAdd(gems, gemsToAdd);
        Game.Analytics.numGemsEarned = Helpers.SafeAdd(Game.Analytics.numGemsEarned, gemsToAdd);
        Game.Player.IsDirty = true;
        Game.Audience.GemsEarned(gemsToAdd);
    }

    /// <summary>Takes gems away, whatever the sign of the amount, and never more than there are.</summary>
    public void SubtractGems(int gemsToSubtract)
    {
        var left = gems - Math.Abs((long)gemsToSubtract);
        if (left < 0)
            Game.Server.SendGenericMessage("Subtracting too many gems!", $"{gems} - {gemsToSubtract}");
        gems = (int)Math.Max(0, left);
        Game.Player.IsDirty = true;
    }

    /// <summary>Pays for something with gems. False when there are too few; then nothing is taken.</summary>
    public bool SpendGems(int cost, GemSinkType sinkType)
    {
        if (gems < cost)
            return false;
        SubtractGems(cost);
        Game.Analytics.HandleSink(cost, sinkType);
        Game.Audience.GemsSpent(cost, sinkType);
        return true;
    }

    public int BoostCount(BoostType boostType)
    {
        if (boosts.TryGetValue(boostType, out var count))
            return count;
        if (!BoostManager.IsLevelExtension(boostType))
            Game.Server.SendGenericMessage($"Invalid boost type found in InventoryManager.BoostCount: {boostType}");
        return 0;
    }

    /// <summary>Adds some of a kind. The first ones open the kind in the stages.</summary>
    public void AddBoost(BoostType boostType, int count)
    {
        if (!boosts.ContainsKey(boostType))
            return;
        boosts[boostType] = Math.Max(0, Helpers.SafeAdd(boosts[boostType], count));
        if (BoostManager.IsSpeedBoost(boostType))
            Game.BoostManager.UnlockSpeedBoosts();
        else if (BoostManager.IsCoinBoost(boostType))
            Game.BoostManager.UnlockCoinBoosts();
        else if (BoostManager.IsEnergyBoost(boostType))
            Game.BoostManager.UnlockEnergyBoosts();
        else
            Game.BoostManager.UnlockTimeWarps();
        Game.Player.IsDirty = true;
    }

    /// <summary>Takes one away; the caller has made sure that there is one.</summary>
    public void DecrementBoost(BoostType boostType)
    {
        boosts[boostType]--;
        Game.Player.IsDirty = true;
    }
}
