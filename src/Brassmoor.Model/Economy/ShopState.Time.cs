namespace Brassmoor.Model;

/// <summary>The shop's way through time. Runs are counted by one division, so a week costs what a frame costs.</summary>
public sealed partial class ShopState
{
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

    /// <summary>Time passed that does not count for the shop: run and robots move along.</summary>
    internal void HandlePauseMs(long ms)
    {
        if (IsShopStopped)
            return;
        runStartMs = Math.Min(runStartMs + ms, area.NowOrEndMs);
        MoveRobotStop(ms);
    }

    /// <summary>The clock went back by so much; run and robots go with it.</summary>
    internal void HandleTimeGoingBackwards(long ms)
    {
        if (IsShopRunning)
            runStartMs -= ms;
        MoveRobotStop(-ms);
    }

    void MoveRobotStop(long ms)
    {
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
        if (ms < runStartMs)
            MoveRunBackTo(ms);
        if (IsShopStopped)
            return 0;
        if (robotStopMs == -1)
            return CompleteLastRun(ms);
        return ms < robotStopMs ? CompleteRunsUntil(ms) : StopRobots(ms);
    }

    long CompleteRunsUntil(long ms)
    {
        var runs = (long)((ms - runStartMs) / RunTimeMs);
        if (runs >= 1)
            runStartMs += Math.Max(1, (long)(RunTimeMs * runs));
        return runs;
    }

    /// <summary>The robots' energy ran out on the way. The run that they began before still ends.</summary>
    long StopRobots(long ms)
    {
        var runs = CompleteRunsUntil(robotStopMs);
        var stoppedBetweenRuns = runs >= 1 && runStartMs >= robotStopMs;
        robotStopMs = -1;
        if (!stoppedBetweenRuns)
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
        var back = ms - runStartMs;
        runStartMs = ms;
        MoveRobotStop(back);
    }
}
