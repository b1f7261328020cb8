namespace Brassmoor.Model;

/// <summary>
/// What a live event's world does in its own way: it has one area, one timed run for all of it, and counts what its ranking
/// needs. In the campaign every area has runs of its own.
/// </summary>
public abstract partial class World
{
    /// <summary>When the event, or its timed run, ends.</summary>
    public virtual long RunOrFeatureExpirationMs => Constants.Never;

    /// <summary>When its timed run ends.</summary>
    public virtual long RunEndMs => Constants.Never;

    /// <summary>The player is in the middle of a run of the event: its lab works on while he is elsewhere.</summary>
    public virtual bool IsJoinedToEvent => false;

    /// <summary>Lengthens the event's timed run, or all that will follow too.</summary>
    public virtual void AddExtraTime(int minutes, bool isPermanent) =>
        Game.Server.SendGenericMessage($"RewardDidedaRunTime claimed with non-event worldId: {Id}, minutes: {minutes}, isPermanent: {isPermanent}");

    public virtual int EndlessStageId(Area area) => -area.id;
    public virtual int LeaderboardId(Area area) => area.id;
    public virtual bool HasStartTime(Area area) => area.areaStartMs > 0;
    public virtual bool HasEndTime(Area area) => area.areaEndMs > 0;
    public virtual bool HasEverCompleted(Area area) => area.numCompletions > 0;
    public virtual void HandleAreaCompletion(Area area) => area.CompleteRun();

    /// <summary>The first area opens for the first time.</summary>
    public virtual void HandleWorldUnlock()
    {
        Game.Audience.WorldUnlocked(this);
        narrationManager.HandleWorldUnlock();
    }

    /// <summary>The run in which a stage is beaten for the first time tells its story and grants its rewards.</summary>
    public virtual bool HasEverBeatStage(LevelState stage) => stage.IsBeatInCampaign;
    public virtual void HandleStageUnlock(LevelState stage) { }
    public virtual void HandleStageReached(LevelState stage) { }
    public virtual bool HasEverMadeItToStage(int stageId) => false;

    /// <summary>Whether beating the stage pays now.</summary>
    public abstract bool GrantsCompletionRewards(LevelState stage);

    /// <summary>Gives the zone's stages and claimables their rewards.</summary>
    protected internal abstract void PrepareRewards(Zone zone);

    /// <summary>Which variant of a zone the player gets; null = the first.</summary>
    protected internal virtual string? ZoneVariantId(Zone zone) => null;

    public abstract bool IsAchievementUnlocked(Claimable claimable);
    public abstract void UnlockAchievement(Claimable claimable);
    public virtual void HandleClaimUpgrade(Claimable claimable) { }
    public virtual void HandleUnclaimUpgrade(Claimable claimable) { }

    public virtual void HandleShopLevelup(ShopState shop) { }
}
