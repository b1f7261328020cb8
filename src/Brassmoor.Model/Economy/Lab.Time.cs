namespace Brassmoor.Model;

/// <summary>
/// The lab's way through time. While it has energy, each tick starts the next one. The tick that is under way when the energy
/// runs out is still completed and paid.
/// </summary>
public abstract partial class Lab
{
    /// <summary>When the tick under way began; -1 = the lab stands idle.</summary>
    long runStartMs = -1;

    /// <summary>When the energy runs out; -1 = there is none.</summary>
    long energyStopMs = -1;

    public long ScienceTickTimeMs { get; private set; }

    /// <summary>How long full energy lasts; 0 = the lab has none, every tick wants a tap.</summary>
    public long ScienceEnergyTimeMs { get; private set; }

    public bool HasInfiniteEnergy => energyMultiplier == Infinite;
    public bool HasEnergy => HasInfiniteEnergy || ScienceEnergyTimeMs > 0;
    public bool IsRunning => runStartMs != -1;
    public bool IsRunningInfinitely => energyStopMs == Constants.Never;

    public long MsRemainingInRun => IsRunning ? runStartMs + ScienceTickTimeMs - world.lastFastForwardedToMs : ScienceTickTimeMs;

    /// <summary>How much of the tick is done, from 0 to 1.</summary>
    public float TickPercentFill => IsRunning ? 1 - Share(MsRemainingInRun, ScienceTickTimeMs) : 0;

    /// <summary>How much energy is left, from 0 to 1.</summary>
    public float EnergyPercentFill =>
        energyStopMs == -1 ? 0 : IsRunningInfinitely ? 1 : Share(energyStopMs - world.lastFastForwardedToMs, ScienceEnergyTimeMs);

    /// <summary>The time left of the tick, such as "24 sec".</summary>
    public ReadOnlySpan<char> TickTimeRemaining(Span<char> buffer) => TimeText(MsRemainingInRun, buffer);

    /// <summary>How long the energy still lasts, or would last.</summary>
    public ReadOnlySpan<char> EnergyTimeRemaining(Span<char> buffer) =>
        HasInfiniteEnergy ? Loc.S("Infinite")
        : TimeText(energyStopMs == -1 ? ScienceEnergyTimeMs : energyStopMs - world.lastFastForwardedToMs, buffer);

    /// <summary>When the last tick ends that the energy pays for. Only for a lab that runs, and not for ever.</summary>
    public long StopTimeMs
    {
        get
        {
            var ticks = Math.Max(1, (energyStopMs - runStartMs + ScienceTickTimeMs - 1) / ScienceTickTimeMs);
            return runStartMs + ticks * ScienceTickTimeMs;
        }
    }

    /// <summary>Lives on to the given instant, however far it is, and earns the ticks that end on the way.</summary>
    public void FastForwardToMs(bool isInFocus, long ms)
    {
        var ticks = CompleteTicksUntil(ms);
        if (ticks == 0)
            return;
        AddScience(ticks * SciencePerTick);
        if (isInFocus)
            world.Game.Audience.LabTicksCompleted(this, ticks);
    }

    long CompleteTicksUntil(long ms)
    {
        if (runStartMs > ms)
            ReturnTo(ms);
        var ticks = 0L;
        if (IsRunning && energyStopMs != -1)
        {
            ticks = Math.Max(0, Math.Min(ms, energyStopMs) - runStartMs) / ScienceTickTimeMs;
            runStartMs += ticks * ScienceTickTimeMs;
            if (ms < energyStopMs)
                return ticks;
            if (ticks > 0 && runStartMs >= energyStopMs)
                runStartMs = -1;
            energyStopMs = -1;
        }
        if (IsRunning && ms >= runStartMs + ScienceTickTimeMs)
        {
            runStartMs = -1;
            ticks++;
        }
        return ticks;
    }

    /// <summary>The clock was set back: the energy keeps the time that it had left.</summary>
    void ReturnTo(long ms)
    {
        if (energyStopMs >= runStartMs && !IsRunningInfinitely)
            energyStopMs -= runStartMs - ms;
        runStartMs = ms;
    }

    void RefreshTimes()
    {
        // In this order: 60 s at three times the speed are 19999 ms.
        ScienceTickTimeMs = Math.Max(1, (long)(config.scienceTickTimeSecBase * 1000m * (1 / speedMultiplier)));
        ScienceEnergyTimeMs = HasInfiniteEnergy ? 0 : (long)(config.scienceEnergyTimeSecBase * energyMultiplier) * 1000;
    }

    static float Share(long part, long whole) => Math.Clamp(part / (float)whole, 0, 1);

    static ReadOnlySpan<char> TimeText(long ms, Span<char> buffer) =>
        ClockFormatter.FormatMsMediumWordsDayHourMinuteSecondShowTenthsOnlyIfNecessary(ms, ms < 10_000, roundUp: true, maxGroupsOutput: 3, buffer);
}
