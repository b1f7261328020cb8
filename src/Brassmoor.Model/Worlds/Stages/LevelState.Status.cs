namespace Brassmoor.Model;

public enum StageStatus { Locked, Ready, Playing, Expired, Ended }

/// <summary>Where the stage stands. It is always worked out, never stored.</summary>
public sealed partial class LevelState
{
    /// <summary>When this play began; 0 = it has not.</summary>
    public long startTimeMs;

    /// <summary>When this play ended; 0 before it began, -1 while it runs.</summary>
    public long completionTimeMs;

    public StageStatus Status =>
        !area.IsInProgress || IsLocked ? StageStatus.Locked
        : !IsStarted ? StageStatus.Ready
        : HasEnded ? StageStatus.Ended
        : !IsTimed || area.NowOrEndMs < TimeLimitMs ? StageStatus.Playing
        : StageStatus.Expired;

    public bool IsStarted => startTimeMs > 0;
    public bool HasEnded => completionTimeMs > 0;
    public bool IsInProgress => area.IsInProgress && IsStarted && !HasEnded;
    public bool IsLocked => !IsUnlocked;

    public bool IsUnlocked =>
        area.IsInProgress && (area.IsInEndlessMode || (IsSaga && area.highestStageUnlockAnimated >= id));

    public bool HasEverBeenBeat => world.HasEverBeatStage(this);

    public bool IsBeat => IsEndless ? area.IsInProgress && HasEnded && HasFinishedUpgrading : world.HasBeaten(id);

    /// <summary>The player has seen the stage's end in this run.</summary>
    public bool IsEndingAcknowledged => HasEnded && IsSaga && area.highestStageCompletionAcknowledged >= id;

    internal bool IsBeatInCampaign => area.HasEverCompleted
        || (area.IsUnlocked && IsSaga && area.currentStage != null
            && (area.IsInEndlessMode || area.highestStageCompletionAcknowledged >= id));

    /// <summary>Every shop stands where the stage wants it.</summary>
    public bool HasFinishedUpgrading
    {
        get
        {
            foreach (var shop in shopStates)
                if (shop.currentLevel < shop.EndLevelForStageId(id))
                    return false;
            return true;
        }
    }
}
