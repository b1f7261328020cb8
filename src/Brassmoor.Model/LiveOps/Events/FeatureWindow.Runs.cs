namespace Brassmoor.Model;

/// <summary>
/// The player's runs through the event, told by his record: so they are known even where the event's world is not, as on his second
/// machine.
/// </summary>
public sealed partial class FeatureWindow
{
    FeatureWindowData Ever => SaveData.fwd;
    EventWorldRunData Run => SaveData.rd;

    public bool IsRunInProgress => Run.st > 0;

    /// <summary>The run has come to its end, and waits for the player to leave it.</summary>
    public bool HasRunEnded => IsRunInProgress && Run.re > 0;

    public long RunStartMs => Run.st;

    /// <summary>0 while it goes on.</summary>
    public long RunEndedMs => Run.re;

    /// <summary>How many runs he has begun.</summary>
    public int RunId => Ever.nrs;

    /// <summary>How long a run is, with the minutes that he has won; -1 where runs are not timed.</summary>
    public int RunDurationMinutes => !AreRunsTimed ? -1 : StartingRunMinutes + Ever.pem + (IsJoinedToEvent ? Run.tetm : 0);

    /// <summary>When the run is over: its time is up, or the event.</summary>
    public long RunOrFeatureExpirationMs =>
        AreRunsTimed && IsRunInProgress ? Math.Min(EndTimeMs, Run.st + ((long)RunDurationMinutes * Constants.MillisecondsPerMinute)) : EndTimeMs;

    /// <summary>How long the run still lasts; -1 where there is none.</summary>
    public long MsRemaining => !IsRunInProgress ? -1 : Math.Max(0, RunOrFeatureExpirationMs - Game.ZvTime.NowMs);

    /// <summary>How much of the run is left, from 1 to 0.</summary>
    public float PercentTimeRemaining => !IsRunInProgress ? 0 : MsRemaining / (float)(RunOrFeatureExpirationMs - Run.st);

    /// <summary>"Time Up!" or the time that is left.</summary>
    public string TimeRemainingString(int maxGroupsOutput) => MsRemaining == 0
        ? Loc.S("Time Up!")
        : ClockFormatter.FormatMsDaysHourMinuteSecond(MsRemaining, includeTenthsOfASecond: false, roundUp: true, maxGroupsOutput);

    public bool DidCurrentRunFinishContent => Run.hsb == EventWorld.EndlessStage;

    /// <summary>How often he finished everything.</summary>
    public int NumCompletions => Ever.nc;

    /// <summary>The best of the runs that did not finish everything: its furthest stage (-1 = the endless one), upgrades, and levels of all shops.</summary>
    public int HighestStageReachedInUnfinishedRun => EventWorld.Further(Ever.hsr, Run.hsr);
    public int HighestUpgradesReachedInUnfinishedRun => Math.Max(Run.hnuo, Ever.hur);
    public int HighestShopLevelupsReachedInUnfinishedRun => Math.Max(Run.hlur, Ever.hlur);
    public bool HasBestRun => HighestShopLevelupsReachedInUnfinishedRun > 0;
    public bool IsCurrentRunBest => Ever.hlur < Run.hlur;
}
