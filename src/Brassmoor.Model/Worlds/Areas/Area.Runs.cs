namespace Brassmoor.Model;

/// <summary>Where the player is in the area: which run, which stage, how far.</summary>
public sealed partial class Area
{
    /// <summary>0 on the first way through the story; each replay counts on.</summary>
    public int runId;

    /// <summary>When the run began and was completed; 0 = not yet.</summary>
    public long areaStartMs;
    public long areaEndMs;

    /// <summary>The stage on which the run stands.</summary>
    public LevelState? currentStage;

    /// <summary>The highest stage of this run whose end, and whose unlock, the player has seen; 0 = none.</summary>
    public int highestStageCompletionAcknowledged;
    public int highestStageUnlockAnimated;

    /// <summary>How often the area was completed.</summary>
    public int numCompletions;

    public bool IsLocked => world.HighestStageUnlockAnimated < startLevel;
    public bool IsUnlocked => !IsLocked;
    public bool IsInProgress => IsUnlocked && HasStartTime;
    public bool HasStartTime => world.HasStartTime(this);
    public bool HasEndTime => world.HasEndTime(this);
    public bool IsSagaRun => runId == 0;
    public bool IsReplay => runId > 0 && world.IsCampaign;
    public bool HasEverCompleted => world.HasEverCompleted(this);
    public bool HasEverBeatLastStage => HasEverCompleted || LastStage.IsEndingAcknowledged;
    public bool IsAvailableForReplay => IsUnlocked && !IsInProgress && !world.IsTutorialWorld;
    public bool IsInEndlessMode => IsInProgress && EndlessStage != null && currentStage == EndlessStage;

    /// <summary>Something is left to claim, or a level to gain in the last stage.</summary>
    public bool HasMoreContent => claimables.Exists(c => !c.IsClaimed) || LastZone.shopStates.Exists(s => s.currentLevel < s.endLevel);

    public bool HasStageToUnlock => StageToUnlock != null;

    /// <summary>The stage whose unlock the map should show next.</summary>
    public LevelState? StageToUnlock
    {
        get
        {
            if ((IsUnlocked || world.IsEvent) && (!HasStartTime || IsInEndlessMode)) // in an event, a run begins before its first stage opens
                return null;
            if (highestStageUnlockAnimated == 0)
                return PreviousArea is { HasEverBeatLastStage: false } ? null : FirstStage;
            var isSeen = highestStageUnlockAnimated < endLevel && world.Stage(highestStageUnlockAnimated)!.IsEndingAcknowledged;
            return isSeen ? world.Stage(highestStageUnlockAnimated + 1) : null;
        }
    }

    /// <summary>The first stage was unlocked: a run begins.</summary>
    public void HandleAreaUnlock()
    {
        areaStartMs = Game.ZvTime.NowMs;
        Game.Audience.AreaUnlocked(this);
        if (IsFirstAreaInWorld && !FirstStage.HasEverBeenBeat)
            world.HandleWorldUnlock();
    }

    /// <summary>Begins the next race through an area whose last stage was beaten.</summary>
    public void BeginReplay()
    {
        if (world.IsEvent || !IsAvailableForReplay || world.HighestStageBeat < endLevel)
        {
            Game.Server.SendGenericMessage("BeginReplay on bad area state", $"area {id}, run {runId}, start {areaStartMs}, beaten {world.HighestStageBeat}");
            return;
        }
        PrepareForNewDidedaRun();
        runId++;
        areaStartMs = Game.ZvTime.NowMs;
        Game.TutorialManager.ActivateNew(FlowTaskKind.StageUnlocker, cap: 1);
    }

    public void AbandonReplay() => EndRun();

    internal void StartEndlessStage()
    {
        currentStage = EndlessStage;
        EndlessStage!.StartLevel();
    }

    /// <summary>The last stage is done. However often it is told, it counts once.</summary>
    internal void HandleAreaCompletion()
    {
        if (!IsInProgress || HasEndTime)
            return;
        if (!world.IsInFocus)
        {
            Game.Server.SendGenericMessage("HandleAreaCompletion when world not in focus", $"{id}");
            return;
        }
        world.HandleAreaCompletion(this);
        world.IsDirty = true;
        Game.Audience.AreaCompleted(this);
    }

    /// <summary>Gives the player all that can be had up to a stage, free of charge.</summary>
    internal void ClaimThroughStage(int stageId)
    {
        foreach (var claimable in claimables)
            if (claimable is { IsClaimed: false, IsUnlocked: true, isAchievement: false } && claimable.unlockLevelId >= 0 && claimable.unlockLevelId <= stageId
                && claimable.requirement is null or { IsMet: true })
                claimable.Claim(force: true);
    }

    /// <summary>The player has seen that the run is complete.</summary>
    public void AcknowledgeAreaCompletion()
    {
        if (HasEndTime)
            EndRun();
        else
            Game.Server.SendGenericMessage("AcknowledgeAreaCompletion when not in progress", $"{id}");
    }

    /// <summary>Nothing is left of the run: the area stands as a reload would find it.</summary>
    void EndRun()
    {
        PrepareForNewDidedaRun();
        world.IsDirty = true;
    }
}
