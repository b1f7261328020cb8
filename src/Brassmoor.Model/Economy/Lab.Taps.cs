namespace Brassmoor.Model;

/// <summary>What the player's finger does to the lab. Without a clock that a server backs, nothing.</summary>
public abstract partial class Lab
{
    float tapRushPercent = World.TapRushPercentMax;
    double lastTapTime;

    /// <summary>How strongly the next tap rushes. Rests bring it back to 1.</summary>
    public float TapRushPercent => Math.Min(World.TapRushPercentMax,
        tapRushPercent + World.TapRushPercentRecoveryPerSec * (float)world.Game.ZvTime.SecondsSinceUnscaledTime(lastTapTime));

    /// <summary>How tired the lab is of being rushed: 0 is fresh, 1 is as tired as it gets.</summary>
    public float TapRushExhaustion => (World.TapRushPercentMax - TapRushPercent) / (World.TapRushPercentMax - World.TapRushPercentMin);

    /// <summary>A tap on the lab: rushes the tick under way, and charges.</summary>
    public void Tap()
    {
        if (IsRunning && world.Game.ZvTime.IsClockTrustable)
            RushTick();
        FillEnergy();
    }

    /// <summary>Starts an idle lab and charges it, by the world's seconds for a tap or else in full.</summary>
    public void FillEnergy()
    {
        if (!world.Game.ZvTime.IsClockTrustable)
            return;
        var now = world.Game.ZvTime.NowMs;
        if (!IsRunning)
        {
            runStartMs = now;
            IsDirty = true;
        }
        if (HasInfiniteEnergy)
            energyStopMs = Constants.Never;
        else if (HasEnergy)
            energyStopMs = Math.Max(energyStopMs, ChargedUntil(now));
    }

    long ChargedUntil(long now)
    {
        var full = now + ScienceEnergyTimeMs;
        var secondsPerTap = world.MinEnergySecPerTap;
        return secondsPerTap < 1 ? full : Math.Min(full, (energyStopMs == -1 ? now : energyStopMs) + secondsPerTap * 1000L);
    }

    void RushTick()
    {
        var most = (long)Math.Min(World.TapRushMaxTimeRushed * 1000, World.TapRushMaxPercentOfRunToRush * ScienceTickTimeMs);
        var strength = TapRushPercent;
        runStartMs -= Math.Min((long)(strength * most), MsRemainingInRun);
        tapRushPercent = Math.Max(World.TapRushPercentMin, strength - World.TapRushPercentDecayPerTap);
        lastTapTime = world.Game.ZvTime.UnscaledTime;
    }
}
