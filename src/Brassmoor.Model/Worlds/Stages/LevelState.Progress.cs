namespace Brassmoor.Model;

/// <summary>Why a play ended.</summary>
public enum StageEndReason { Expired, Completed, EndedViaMenu, Unset }

/// <summary>A stage's way through a play: unlocked, started, ended, and its end seen by the player.</summary>
public sealed partial class LevelState
{
    /// <summary>The shortest play that finished the stage; 0 = none.</summary>
    public long allTimeBestMsToCompletion;

    public int numStartsEver;
    public int numStartsThisRun;
    public int numVisitsThisRun;

    public StageEndReason endReason = StageEndReason.Unset;

    /// <summary>A tool did it, not the player: whoever counts does not believe this play.</summary>
    public bool isCheating;

    /// <summary>What this play pays now. Replays pay nothing.</summary>
    public List<Reward>? CompletionRewards => world.GrantsCompletionRewards(this) ? completionRewards : null;

    /// <summary>After this stage the next one starts without leaving the screen, as in a replay.</summary>
    public bool ShouldRollToNextStage =>
        !IsEndless
        && (!IsLastStageInZone || IsLastStageInArea)
        && NextStage is not { IsTimed: true }
        && (world.IsEvent ? HasEverBeenBeat : area.IsReplay);

    /// <summary>The map, or the roll from the stage before, has shown that the stage is open now.</summary>
    public void HandleStageUnlock()
    {
        Game.Player.SetStageToLoadFocus(this);
        if (world.IsTutorialWorld || IsTimed || IsFirstStageInZone)
            PrepareShopsForStage();
        if (world.IsTutorialWorld)
            area.EmptyPurse();
        world.HighestStageUnlockAnimated = Math.Max(world.HighestStageUnlockAnimated, id);
        area.currentStage = this;
        area.highestStageUnlockAnimated = id;
        Game.Audience.StageUnlocked(this);
        world.narrationManager.HandleStageUnlock(this);
        Game.TutorialManager.HandleStageUnlock(this);
        if (IsFirstStageInZone)
            zone.HandleZoneUnlock();
        world.HandleStageUnlock(this);
        world.IsDirty = true;
    }

    /// <summary>Puts all shops of the area where the stage begins, and stops them.</summary>
    public void PrepareShopsForStage()
    {
        foreach (var shop in area.shopStates)
            shop.PrepareForStage(id);
        area.claimableManager.ReportEvent(ClaimablesManagerEventType.ShopLevelup);
    }

    /// <summary>Starts the clock of a stage that is ready. A race against it begins without coins.</summary>
    public void StartLevel()
    {
        if (Status != StageStatus.Ready)
        {
            Game.Server.SendGenericMessage("Attemping to start a level that isn't in the ready state", $"stage {id}, {Status}, run {area.runId}");
            return;
        }
        OwnsAllUnlockables |= claimables.Count == 0;
        Game.Audience.StageStarted(this);
        world.narrationManager.HandleStartStage(this);
        numStartsEver++;
        numStartsThisRun++;
        numVisitsThisRun += IsSaga ? 1 : 0;
        startTimeMs = Game.ZvTime.NowMs;
        completionTimeMs = -1;
        if (IsTimed)
            area.EmptyPurse();
        area.SetCoins(0, inFocus: false);
        world.IsDirty = true;
    }

    /// <summary>Ends the stage when every shop is where it should be. An endless stage ends with the last thing to claim in its area.</summary>
    public void SeeIfLevelComplete()
    {
        if (HasFinishedUpgrading && IsInProgress && !(IsEndless && area.HasMoreContent))
            HandleStageCompletion();
    }

    /// <summary>A player who could not open any shop would sit there for ever: he gets what the cheapest one costs.</summary>
    public void SafetyCheckSomethingToDo()
    {
        var least = double.MaxValue;
        foreach (var shop in shopStates)
        {
            if (shop.currentLevel > 0)
                return;
            if (shop.EndLevelForStageId(id) > 0)
                least = Math.Min(least, shop.LevelUpCost);
        }
        var coins = DisplayCoins;
        if (least == double.MaxValue || least <= coins || Status is not (StageStatus.Ready or StageStatus.Playing))
            return;
        Game.Server.SendGenericMessage("Nothing unlocked on LoadLevel", $"stage {id}, least cost {least}, coins {coins}");
        area.AddCoins(least - coins, inFocus: true);
    }

    /// <summary>This play is over, won or not.</summary>
    public void HandleStageCompletion()
    {
        if (HasEnded)
            Game.Server.SendGenericMessage($"HandleStageCompletion called twice for stageId: {id}");
        else
            End();
        if (HasFinishedUpgrading)
            HandleVictory();
        area.SetCoins(0, inFocus: false);
        world.IsDirty = true;
    }

    /// <summary>The player gives up, or sees that the time is up. False: the stage does not race the clock.</summary>
    public bool ForfeitTimedStage()
    {
        if (!IsTimed)
        {
            Game.Server.SendGenericMessage($"Failed to forfeit untimed stage. Status: {Status}", $"id: {id}");
            return false;
        }
        var isExpired = Status == StageStatus.Expired;
        endReason = isExpired ? StageEndReason.Expired : StageEndReason.EndedViaMenu;
        HandleStageCompletion();
        if (!isExpired)
            AcknowledgeStageCompletion();
        return true;
    }

    /// <summary>The player has seen, once, how the play ended. A won stage counts as beaten; a lost one begins anew.</summary>
    public void AcknowledgeStageCompletion()
    {
        if (!HasEnded || IsEndingAcknowledged)
            return;
        if (HasFinishedUpgrading)
            AcknowledgeVictory();
        else
            BeginAnew();
        world.IsDirty = true;
    }

    internal void PrepareForNewDidedaRun()
    {
        numStartsThisRun = numVisitsThisRun = 0;
        ResetStageProperties();
    }

    /// <summary>Forgets this play.</summary>
    public void ResetStageProperties()
    {
        startTimeMs = completionTimeMs = numMsPaused = 0;
        extensionMinutes = 0;
        numActiveSeconds = 0;
        OwnsAllUnlockables = false;
        endReason = StageEndReason.Unset;
        boostsUsed.Clear();
        adBoostsUsed.Clear();
        numWelcomeBackAdsWatched = 0;
        isCheating = false;
    }
}
