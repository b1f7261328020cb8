namespace Brassmoor.Model;

public sealed partial class ShopState
{
    int energySec;

    /// <summary>The shop's robots never stop.</summary>
    public bool hasInfiniteEnergy { get; private set; }

    /// <summary>How long full robots run; -1 = for ever.</summary>
    public long EnergySeconds => hasInfiniteEnergy ? -1 : (long)(config.EnergyBonusFromLab *
        (energySec + zoneShopProperties.startEnergySec + world.EnergyBonusSeconds(shopId) + config.energyBonusFromBoosts));

    /// <summary>There are robots to show, or there could be.</summary>
    public bool ShowEnergy => hasInfiniteEnergy || EnergySeconds > 0 || robotStopMs != -1;

    /// <summary>How long the robots still run.</summary>
    public long EnergyMsRemaining =>
        currentLevel <= 0 || IsShopStopped ? 0
        : hasInfiniteEnergy ? Constants.Never
        : robotStopMs == -1 ? 0
        : Math.Max(0, robotStopMs - area.NowOrEndMs);

    /// <summary>The same as a share of full robots, from 0 to 1.</summary>
    public float EnergyPercentRemaining
    {
        get
        {
            var remaining = EnergyMsRemaining;
            return remaining == 0 ? 0 : hasInfiniteEnergy ? 1 : remaining / (float)Math.Max(EnergySeconds * 1000, remaining);
        }
    }

    /// <summary>The robots run for ever from now on, or no longer do.</summary>
    void SetInfiniteCapacity(bool isInfinite)
    {
        if (hasInfiniteEnergy == isInfinite)
            return;
        hasInfiniteEnergy = isInfinite;
        robotStopMs = isInfinite ? Constants.Never : -1;
    }
}
