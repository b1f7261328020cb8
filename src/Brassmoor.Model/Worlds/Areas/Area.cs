namespace Brassmoor.Model;

/// <summary>
/// One empire of the player ("Dideda"): zones in order, each a run of stages, with one purse and one set of shops. It is
/// played in runs; the first one tells the story, each later one is a race against the clock.
/// </summary>
public sealed partial class Area
{
    public readonly World world;
    public readonly AreaConfiguration areaConfig;

    /// <summary>Its place in <see cref="World.areas"/>.</summary>
    public readonly int indexInWorld;

    public readonly List<Zone> zones = [];

    /// <summary>The regular stages of all zones.</summary>
    public readonly List<LevelState> stages = [];

    /// <summary>What is left of the shops' levels after the last regular stage; null when nothing is.</summary>
    public LevelState? EndlessStage { get; private set; }

    /// <summary>One state for each shop of any zone, in the order in which the player meets them.</summary>
    public readonly List<ShopState> shopStates = [];
    public readonly Dictionary<int, ShopState> shopStatesByShopId = [];

    public readonly List<Claimable> claimables = [];
    public readonly List<Claimable> achievements = [];
    public readonly List<Claimable> claimablesWithNonCoinRequirements = [];
    public readonly List<Claimable> claimablesWithRewards = [];
    public readonly DidedaClaimableManager claimableManager;

    /// <summary>Upgrades and goals claimed in this run, as far as no stage owns all of its own.</summary>
    public readonly HashSet<string> ownedClaimableIds = [];

    /// <summary>Achievements stay for ever.</summary>
    public readonly HashSet<string> ownedAchievements = [];

    /// <summary>A live event's area brings no row of its own.</summary>
    public Area(World world, AreaConfiguration? areaConfig = null)
    {
        this.world = world;
        this.areaConfig = areaConfig ?? AreaConfiguration.Event;
        claimableManager = new(this);
        indexInWorld = world.areas.Count;
        world.areas.Add(this);
        world.AreaManager.Add(id, this);
    }

    public int id => areaConfig.id;
    public GameState Game => world.Game;

    public string Name =>
        world is World1 { UsesPrologue: true } && id == 1 ? Loc.S("Your Hometown")
        : string.IsNullOrEmpty(areaConfig.name) ? world.WorldName
        : Loc.S(areaConfig.name);

    public string AreaIdString => Loc.S("%1-%2", world.Id, AreaNumberInWorld);

    public Zone FirstZone => zones[0];
    public Zone LastZone => zones[^1];
    public LevelState FirstStage => stages[0];
    public LevelState LastStage => stages[^1];
    public int startLevel => FirstStage.id;
    public int endLevel => LastStage.id;
    public int NumStages => stages.Count;
    public int EndlessStageId => world.EndlessStageId(this);

    public bool IsFirstAreaInWorld => indexInWorld == 0;
    public bool IsLastAreaInWorld => this == world.LastArea;
    public int AreaNumberInWorld => id - world.FirstArea.id + 1;
    public int AreaNumber => world.IsEvent ? AreaNumberInWorld : id;
    public int LeaderboardId => world.LeaderboardId(this);

    public Area? NextArea => IsLastAreaInWorld ? world.NextWorld?.FirstArea : world.areas[indexInWorld + 1];
    public Area? PreviousArea => IsFirstAreaInWorld ? world.PreviousWorld?.LastArea : world.areas[indexInWorld - 1];

    public bool UseDynamicUpgradesButton => world is World1 && id == 5;

    /// <summary>Here the robots never stop.</summary>
    public bool HasDefaultInfiniteCapacity => world is World1 && id == 7;

    public int SumOfShopStartLevels => shopStates.Sum(s => s.startLevel);
    public int SumOfShopCurrentLevels => shopStates.Sum(s => s.currentLevel);
    public int SumOfShopEndLevels => shopStates.Sum(s => s.endLevel);
}
