namespace Brassmoor.Model;

/// <summary>What the player's finger does.</summary>
public sealed partial class ShopState
{
    /// <summary>Shops this fast show no single runs, and a tap may rush them over the end of a run.</summary>
    const double RunTimeMsToStartTickingInfinitely = 400;

    /// <summary>How strongly the next tap rushes. Rests bring it back to 1.</summary>
    public float tapRushPercent { get; private set; } = 1;

    /// <summary>The shop's runs follow each other so fast that it looks as if it ran without end.</summary>
    public bool ShouldTickInfinitely => RunTimeMs <= RunTimeMsToStartTickingInfinitely && (hasInfiniteEnergy || EnergySeconds >= 1);

    /// <summary>A tap on the shop: starts it, or rushes its run, and charges its robots.</summary>
    public void Tap()
    {
        if (IsShopRunning)
            RushRun();
        FillAndRunShop();
    }

    /// <summary>Buys the next level. False: there is none in this stage, or the coins don't reach.</summary>
    public bool BuyLevel()
    {
        var cost = LevelUpCost;
        if (area.currentStage is not { Status: StageStatus.Playing } stage || currentLevel >= EndLevelForStageId(stage.id) || cost > area.Coins)
            return false;
        LevelUp();
        area.SubtractCoins(cost);
        return true;
    }

    /// <summary>Starts the shop if it stands still, and charges its robots as one tap does.</summary>
    public void FillAndRunShop()
    {
        if (currentLevel <= 0)
            return;
        var now = area.NowOrEndMs;
        if (IsShopStopped)
            runStartMs = now;
        if (EnergySeconds > 0)
            robotStopMs = Math.Max(robotStopMs, ChargedUntil(now));
    }

    internal void RecoverTapRush(double seconds) =>
        tapRushPercent = Math.Min(World.TapRushPercentMax, tapRushPercent + (World.TapRushPercentRecoveryPerSec * (float)seconds));

    long ChargedUntil(long now)
    {
        var from = robotStopMs == -1 ? now : robotStopMs;
        var fromBoosts = (long)(config.energyBonusFromBoosts * config.EnergyBonusFromLab) * 1000;
        return Math.Min(now + (EnergySeconds * 1000), Math.Max(from + ChargeOfOneTap, now + fromBoosts));
    }

    /// <summary>The zone gives seconds or a share of full robots, or the larger of both; without either, a tap fills them.</summary>
    long ChargeOfOneTap
    {
        get
        {
            var (seconds, share) = (zoneShopProperties.energySecPerTap, zoneShopProperties.energyPercentPerTap);
            if (share < 1)
                return Math.Max(seconds * 1000L, (long)(share * EnergySeconds * 1000));
            return seconds >= 0 ? seconds * 1000L : EnergySeconds * 1000;
        }
    }

    void RushRun()
    {
        var isBlur = ShouldTickInfinitely;
        var most = (long)(World.TapRushMaxTimeRushed * 1000);
        if (!isBlur)
            most = Math.Min(most, (long)(RunTimeMs * World.TapRushMaxPercentOfRunToRush));
        var rush = (long)(tapRushPercent * most) * (long)config.TapRushImpactBonusFromLab;
        if (!isBlur)
            rush = Math.Min(rush, runStartMs + RunTimeMsLong - area.NowOrEndMs);
        runStartMs -= rush;
        tapRushPercent = Math.Max(World.TapRushPercentMin, tapRushPercent - World.TapRushPercentDecayPerTap);
    }
}
