namespace Brassmoor.Model;

/// <summary>
/// What a run pays and how long it takes. Boosts, research, the area's upgrades and the world's gadgets multiply. The results
/// are worked out when one of them changes.
/// </summary>
public sealed partial class ShopState
{
    double areaCoinBonus = 1;
    double coinsAtLevel;

    /// <summary>What the area's upgrades make of its speed.</summary>
    public double areaSpeedBonus { get; private set; } = 1;

    /// <summary>The length of one run; far below a millisecond for the fastest shops.</summary>
    public double RunTimeMs { get; private set; }

    /// <summary>The coins of one run.</summary>
    public double RunCoins { get; private set; }

    public double SpeedBonus { get; private set; } = 1;
    public double CoinBonus { get; private set; } = 1;

    public long RunTimeMsLong => Math.Max(1, (long)RunTimeMs);
    public float RunTimeSec => (float)RunTimeMs / 1000;

    public long RunTimeMsLongWithoutSpeedBoosts =>
        (long)(zoneShopProperties.runTimeMs / (config.SpeedBonusFromLab * world.CurrentSpeedBonus * areaSpeedBonus));

    public double CoinsPerSecond => currentLevel < 1 ? 0 : RunCoins / (RunTimeMs / 1000);

    /// <summary>Works the results out anew; <see cref="WorldShopConfig.RefreshBonuses"/> calls it for all areas.</summary>
    internal void RefreshBonuses()
    {
        SpeedBonus = config.SpeedBonus * world.CurrentSpeedBonus * areaSpeedBonus;
        CoinBonus = config.CoinBonus * world.CurrentCoinBonus * areaCoinBonus;
        var start = runStartMs;
        RunTimeMs = zoneShopProperties.runTimeMs / SpeedBonus;
        runStartMs = start;
        RunCoins = Math.Min(Math.Round(coinsAtLevel * CoinBonus), double.MaxValue);
    }

    void RefreshLevel(int level)
    {
        currentLevel = level;
        coinsAtLevel = zoneShopProperties.runCoins * Math.Max(1, level) * Math.Pow(LevelUpMultiplier, level / LevelUpsForMultiplier);
        RefreshBonuses();
    }
}
