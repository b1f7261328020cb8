namespace Brassmoor.Model;

/// <summary>What the player owns by number: gems, shop boosts and time warps.</summary>
public sealed class Inventory(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>The gem balance.</summary>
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
    public bool HasAnyShopBoosts => boosts.Any(boost => boost.Value > 0 && !IsTimeWarp(boost.Key));

    public void AddGems(int gemsToAdd)
    {
        gems += gemsToAdd;
        Game.Analytics.numGemsEarned += gemsToAdd;
        Game.Player.IsDirty = true;
    }

    /// <summary>Takes gems away, whatever the sign of the amount. To buy something, use <see cref="SpendGems"/>.</summary>
    public void SubtractGems(int gemsToSubtract)
    {
        var left = gems - Math.Abs((long)gemsToSubtract);
        if (left < 0) Game.Server.SendGenericMessage("Subtracting too many gems!", $"{gems} - {gemsToSubtract}");
        gems = (int)Math.Max(0, left);
        Game.Player.IsDirty = true;
    }

    /// <summary>Pays for something with gems, which the caller has made sure are there.</summary>
    public void SpendGems(int cost, GemSinkType sinkType)
    {
        SubtractGems(cost);
        Game.Analytics.HandleSink(cost, sinkType);
    }

    public int BoostCount(BoostType boostType)
    {
        if (boosts.TryGetValue(boostType, out var count)) return count;
        if (boostType is not (BoostType.LevelExtension1 or BoostType.LevelExtension2 or BoostType.LevelExtension3))
            Game.Server.SendGenericMessage($"Invalid boost type found in InventoryManager.BoostCount: {boostType}");
        return 0;
    }

    public void AddBoost(BoostType boostType, int count)
    {
        if (boosts.ContainsKey(boostType)) boosts[boostType] += count;
        Game.Player.IsDirty = true;
    }

    /// <summary>Takes one away; the caller has made sure that there is one.</summary>
    public void DecrementBoost(BoostType boostType) => AddBoost(boostType, -1);

    static bool IsTimeWarp(BoostType boostType) => boostType is BoostType.TimeWarp1 or BoostType.TimeWarp2 or BoostType.TimeWarp3;
}
