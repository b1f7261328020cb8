namespace Brassmoor.Model;

/// <summary>
/// A stage: each shop of the zone is to be levelled up from where it stands to where the stage wants it. Each area ends with
/// one more, the endless stage, which takes what is left.
/// </summary>
public sealed partial class LevelState(Zone zone, int id)
{
    public readonly Zone zone = zone;

    /// <summary>Counts through the whole campaign; an endless stage has the negated id of its area.</summary>
    public readonly int id = id;

    /// <summary>From the zone's variant that the player has.</summary>
    public LevelConfiguration config = new();

    /// <summary>What beating the stage pays on the first run; null = nothing.</summary>
    public List<Reward>? completionRewards;

    /// <summary>The picture that its rewards gave to the stage's dot on the map; empty = work it out.</summary>
    public string? stageDotArtAsset;

    /// <summary>The upgrades and goals that this stage unlocks.</summary>
    public readonly List<Claimable> claimables = [];

    public Area area => zone.area;
    public World world => zone.area.world;
    public GameState Game => world.Game;
    public List<ShopState> shopStates => zone.shopStates;

    public bool IsEndless => id < 0;
    public bool IsSaga => id > 0;
    public int StageNumber => world.IsEvent ? id - world.startLevel + 1 : id;
    public int NumShops => shopStates.Count;

    /// <summary>What the stage's purse shows. A race against the clock begins with an empty one.</summary>
    public double DisplayCoins => IsTimed && Status == StageStatus.Ready ? 0 : area.DisplayCoins;

    /// <summary>What all shops earn together while they run.</summary>
    public double CoinsPerSecond => shopStates.Sum(s => s.CoinsPerSecond);

    public int ShopLevelUpsCompleted => shopStates.Sum(s => s.currentLevel - s.StartLevelForStageId(id));
    public int ShopLevelUpsRemaining => shopStates.Sum(s => s.EndLevelForStageId(id) - s.currentLevel);

    /// <summary>The shops that gain levels here, or have some, by their place in the zone.</summary>
    public IEnumerable<int> RunnableShopIndexes => Enumerable.Range(0, NumShops).Where(IsShopIndexRunnable);
    public int NumRunnableShops => RunnableShopIndexes.Count();

    public bool IsFirstStageInZone => this == zone.FirstStage;
    public bool IsLastStageInZone => this == zone.LastStage;
    public bool IsFirstStageInArea => this == area.FirstStage;
    public bool IsLastStageInArea => this == area.LastStage;
    public bool IsFirstStageInWorld => this == world.FirstStage;
    public bool IsLastStageInWorld => this == world.LastStage;

    /// <summary>The run through the area stands here.</summary>
    public bool IsActive => this == area.currentStage;

    /// <summary>The stage is on the screen.</summary>
    public bool IsInFocus => this == Game.Outside.levelInFocus;

    public LevelState? NextStage =>
        IsEndless ? null : IsLastStageInWorld ? world.NextWorld?.FirstStage : world.LevelManager.Get(id + 1);

    public LevelState? PreviousStage =>
        IsEndless ? area.LastStage : IsFirstStageInWorld ? world.PreviousWorld?.LastStage : world.LevelManager.Get(id - 1);

    public bool IsShopIndexRunnable(int index) => index < NumShops && shopStates[index].EndLevelForStageId(id) > 0;
}
