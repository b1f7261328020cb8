namespace Brassmoor.Model;

public abstract partial class World
{
    // Tapping a running shop rushes its run. The first tap after a rest rushes most.
    public const float TapRushMaxTimeRushed = 0.2f; // seconds
    public const float TapRushMaxPercentOfRunToRush = 0.15f;
    public const float TapRushPercentRecoveryPerSec = 0.25f;
    public const float TapRushPercentDecayPerTap = 0.125f;
    public const float TapRushPercentMin = 0.4f;
    public const float TapRushPercentMax = 1f;

    int? minEnergySecPerTap;

    /// <summary>How many times faster all shops run, and how many times more they pay.</summary>
    public double CurrentSpeedBonus { get; private set; } = 1;
    public double CurrentCoinBonus { get; private set; } = 1;

    /// <summary>The shares that gadgets of this world add.</summary>
    protected virtual decimal SpeedBonusFromGadgets => 0;
    protected virtual decimal CoinBonusFromGadgets => 0;

    /// <summary>Every shop of the world once, in the order in which the player meets them.</summary>
    public IReadOnlyList<int> ShopIdOrder => field ??= [.. areas.SelectMany(a => a.shopStates).Select(s => s.shopId).Distinct()];

    /// <summary>The least robot time that a tap gives to any shop, in seconds; -1 when every tap fills the robots.</summary>
    public int MinEnergySecPerTap => minEnergySecPerTap ??= areas
        .SelectMany(a => a.zones)
        .SelectMany(z => z.currentVariant.shopProperties)
        .Select(p => p.energySecPerTap)
        .Where(seconds => seconds > 0)
        .DefaultIfEmpty(-1)
        .Min();

    public bool UsesEnergySecPerTap => MinEnergySecPerTap > 0;

    /// <summary>Robot seconds that a gadget adds to a shop.</summary>
    public virtual int EnergyBonusSeconds(int shopId) => 0;

    /// <summary>
    /// Sums the bonuses of all shops anew. Shops keep theirs between changes, so whatever changes a gadget of the whole world
    /// calls this; boosts, research, upgrades and levels see to it themselves.
    /// </summary>
    public void RefreshBonuses()
    {
        CurrentSpeedBonus = (double)(1 + SpeedBonusFromGadgets);
        CurrentCoinBonus = (double)(1 + CoinBonusFromGadgets);
        foreach (var config in shopManager.AllConfigs)
            config.RefreshBonuses();
    }

    /// <summary>The same after the lab was read from a save.</summary>
    protected void RefreshResearch()
    {
        foreach (var config in shopManager.AllConfigs)
            config.RefreshResearch();
        RefreshBonuses();
    }

    /// <summary>
    /// Call this before a shop's speed changes (-1: every shop's), and <see cref="LoadRunPct"/> after: the share of its run
    /// that is done stays.
    /// </summary>
    public void SaveRunPct(int shopId = -1)
    {
        foreach (var config in shopManager.AllConfigs)
            if (shopId == -1 || shopId == config.id)
                config.SaveRunPct();
    }

    public void LoadRunPct(int shopId = -1)
    {
        foreach (var config in shopManager.AllConfigs)
            if (shopId == -1 || shopId == config.id)
                config.LoadRunPct();
    }
}
