namespace Brassmoor.Model;

/// <summary>
/// The world of a live event: one area, played in runs that end with their time, with the event or with its content. What stays from
/// run to run, and the run itself, stand in the event's record, which the server keeps.
/// </summary>
public sealed partial class EventWorld : World
{
    /// <summary>It comes after all others, and whoever has reached it has reached them all.</summary>
    public const int EndlessStage = -1;

    /// <summary>The event to which it belongs.</summary>
    public readonly FeatureWindow FeatureWindow;

    internal readonly EventSaver Saver;

    internal EventWorld(FeatureWindow window, IContent bundle) : base(window.Game, window.WorldCode)
    {
        (FeatureWindow, Saver) = (window, new(this));
        Build(new(bundle, AssetBundleName, window.zoneConfiguration!, window.labConfiguration));
        if (eventConfig == null || eventConfig.mapLevelBlobs.Length < FirstArea.NumStages)
            throw new InvalidDataException("Its map has not a place for each stage.");
        InjectedOffers = [.. InjectedOffers, .. window.InjectedOffers];
        lab = new EventLab(this, window.labConfiguration!);
        HandleNewUser();
        Load();
    }

    UserEventWorldDataContainer SaveData => FeatureWindow.SaveData;
    FeatureWindowData Ever => SaveData.fwd;
    EventWorldRunData Run => SaveData.rd;

    public override int Id => FeatureWindow.WorldId;
    public override bool IsEvent => true;
    public override string WorldName => FeatureWindow.Name;
    public override string AnalyticsScreenClass => $"{Id}";
    public override float MapHeight => eventConfig!.mapHeight;

    public override int HighestStageBeat { get => Run.hsb; set => Run.hsb = value; }
    public override int HighestStageUnlockAnimated { get => Run.hsa; set => Run.hsa = value; }
    public override int HighestStageEverUnlocked => Ever.hsu;

    public override bool IsJoinedToEvent => FeatureWindow.IsJoinedToEvent;
    public override long RunOrFeatureExpirationMs => FeatureWindow.RunOrFeatureExpirationMs;
    public override long RunEndMs => FeatureWindow.IsRunInProgress ? RunOrFeatureExpirationMs : -1;
    public override bool IsUIPaused => isPaused || !IsJoinedToEvent || !Game.ZvTime.IsClockTrustable;

    public override int EndlessStageId(Area area) => EndlessStage;
    public override int LeaderboardId(Area area) => FeatureWindow.Id;
    public override bool HasStartTime(Area area) => FeatureWindow.IsRunInProgress;
    public override bool HasEndTime(Area area) => Run.re > 0;
    public override bool HasEverCompleted(Area area) => Ever.nc > 0;

    public override bool HasEverMadeItToStage(int stageId) => FurthestStage == EndlessStage || (stageId > 0 && stageId <= FurthestStage);

    public override bool HasEverBeatStage(LevelState stage) => Ever.nc > 0 || (stage.IsSaga && (FurthestStage == EndlessStage || stage.id < FurthestStage));

    /// <summary>Each stage pays once in the event, however many runs go through it.</summary>
    public override bool GrantsCompletionRewards(LevelState stage) => !HasEverBeatStage(stage);

    /// <summary>The event's pages say themselves what its stages and goals pay.</summary>
    protected internal override void PrepareRewards(Zone zone)
    {
        foreach (var stage in zone.stages)
            stage.completionRewards = Rewards(stage.config.multiRewardString);
        foreach (var claimable in zone.claimables)
            claimable.reward = Rewards(claimable.definition.multiRewardString)?.FirstOrDefault();
    }

    /// <summary>The later one of two stages.</summary>
    internal static int Further(int stageId, int otherStageId) => stageId == EndlessStage || otherStageId == EndlessStage
        ? EndlessStage
        : Math.Max(stageId, otherStageId);

    /// <summary>The furthest stage of all runs. Whoever has finished everything once has been everywhere.</summary>
    int FurthestStage => Ever.nc > 0 ? EndlessStage : Further(Ever.hsr, Run.hsr);

    List<Reward>? Rewards(string? text) => string.IsNullOrEmpty(text) ? null : Game.RewardManager.CreateList(text, Id);
}
