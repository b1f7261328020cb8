namespace Brassmoor.Model;

/// <summary>
/// The shop's way through time. Runs are counted by one division, so a week costs what a frame costs; and they are counted
/// from the first one of those that follow each other without a pause, so a week in frames earns what a week at once earns.
/// </summary>
public sealed partial class ShopState
{
    long firstRunStartMs = -1;
    long runsSinceFirst;

    /// <summary>When the run under way began; -1 = the shop stands still.</summary>
    public long runStartMs
    {
        get => firstRunStartMs + (long)(RunTimeMs * runsSinceFirst);
        private set => (firstRunStartMs, runsSinceFirst) = (value, 0);
    }

    /// <summary>
    /// Until when robots start each next run; -1 = there are none; <see cref="Constants.Never"/> = for ever. It is never
    /// before the start of the run.
    /// </summary>
    public long robotStopMs { get; private set; } = -1;

    /// <summary>When its robots last ran out of energy in this play; -1 = they have not.</summary>
    public long fellAsleepMs { get; private set; } = -1;

    public bool IsShopRunning => firstRunStartMs != -1;
    public bool IsShopStopped => firstRunStartMs == -1;

    /// <summary>When the shop will stand still, unless somebody taps it.</summary>
    internal long StopMs => robotStopMs != -1 ? robotStopMs : runStartMs + RunTimeMsLongWithoutSpeedBoosts;

    /// <summary>Lives on to the given instant and returns the coins that the shop earned.</summary>
    public double FastForwardToMs(long ms) => FastForwardToMs(ms, out _);

    /// <summary>The same, and how many runs were completed.</summary>
    public double FastForwardToMs(long ms, out long runs)
    {
        runs = CompleteRuns(ms);
        return RunCoins * runs;
    }

    /// <summary>
    /// Moves the run and the robots along with a clock that was set back, or (above 0) over a span that does not count.
    /// </summary>
    internal void Shift(long ms)
    {
        if (IsShopRunning)
            runStartMs += ms;
        if (robotStopMs != -1 && !hasInfiniteEnergy)
            robotStopMs += ms;
    }

    /// <summary>Takes a run out of a save. Robots that make no sense, as after a change of the content, are gone.</summary>
    internal void LoadRun(long startMs, long stopMs)
    {
        runStartMs = startMs;
        robotStopMs = hasInfiniteEnergy ? Constants.Never : stopMs == Constants.Never || stopMs < startMs ? -1 : stopMs;
    }

    long CompleteRuns(long ms)
    {
        if (IsShopStopped)
            return 0;
        if (ms < firstRunStartMs)
            MoveRunBackTo(ms);
        if (robotStopMs == -1)
            return CompleteLastRun(ms);
        return ms < robotStopMs ? CompleteRunsUntil(ms) : StopRobots(ms);
    }

    long CompleteRunsUntil(long ms)
    {
        var before = runsSinceFirst;
        runsSinceFirst = Math.Max(before, (long)((ms - firstRunStartMs) / RunTimeMs));
        return runsSinceFirst - before;
    }

    /// <summary>The robots' energy ran out on the way. The run that they began before still ends.</summary>
    long StopRobots(long ms)
    {
        var runs = CompleteRunsUntil(robotStopMs);
        var isBetweenRuns = runs >= 1 && runStartMs >= robotStopMs;
        (fellAsleepMs, robotStopMs) = (robotStopMs, -1);
        if (!isBetweenRuns)
            return runs + CompleteLastRun(ms);
        runStartMs = -1;
        return runs;
    }

    long CompleteLastRun(long ms)
    {
        if (ms - runStartMs < RunTimeMs)
            return 0;
        runStartMs = -1;
        return 1;
    }

    void MoveRunBackTo(long ms)
    {
        Game.Server.SendGenericMessage("Fast fwd to earlier time", $"area {area.id}, shop {shopId}, from {runStartMs} to {ms}");
        Shift(ms - runStartMs);
    }
}
