namespace Brassmoor.Model;

/// <summary>
/// A world: areas in order, each a run of zones, each a run of stages. It owns its shops and its lab, and lives through
/// time as a whole. The campaign's worlds are <see cref="SagaWorld"/>s; a live event brings a world of its own.
/// </summary>
public abstract partial class World(GameState game, string assetBundleName)
{
    public readonly GameState Game = game;

    /// <summary>The bundle that holds the world's content, and under whose name its pictures are found.</summary>
    public readonly string AssetBundleName = assetBundleName;

    public readonly List<Area> areas = [];
    public readonly List<int> shopIds = []; // whatever the player's variant of a zone, in the order of first mention
    public readonly Registry<Area> AreaManager = new(game);
    public readonly Registry<Zone> ZoneManager = new(game);
    public readonly Registry<LevelState> LevelManager = new(game);
    public readonly WorldShopManager shopManager = new();

    /// <summary>The research lab; some worlds have none.</summary>
    public Lab? lab;

    /// <summary>The state of this world's offers, kept for them.</summary>
    public WorldOffersData offersData = new();

    /// <summary>The offers that belong to its content.</summary>
    internal IReadOnlyList<IapOfferDefinition> InjectedOffers { get; private protected set; } = [];

    bool isDirty;

    public abstract int Id { get; }

    public virtual bool IsEvent => false;

    /// <summary>The highest stage that the player has beaten here; 0 = none.</summary>
    public virtual int HighestStageBeat { get; set; }

    /// <summary>The highest stage whose unlock the player has seen; 0 = none.</summary>
    public virtual int HighestStageUnlockAnimated { get; set; }

    /// <summary>Something changed that is worth saving. A lab counts with its world.</summary>
    public bool IsDirty
    {
        get => isDirty || lab is { IsDirty: true };
        set
        {
            isDirty = value;
            if (!value && lab != null)
                lab.IsDirty = false;
        }
    }

    /// <summary>Where things stand on its map, if its content tells that: a live event's does.</summary>
    public EventConfiguration? eventConfig { get; private set; }

    /// <summary>Has the pictures that its bundle brings.</summary>
    public IContent source { get; private set; } = null!;

    public Area FirstArea => areas[0];
    public Area LastArea => areas[^1];
    public Zone FirstZone => FirstArea.FirstZone;
    public Zone LastZone => LastArea.LastZone;
    public LevelState FirstStage => FirstArea.FirstStage;
    public LevelState LastStage => LastArea.LastStage;
    public int startLevel => FirstArea.startLevel;
    public int endLevel => LastArea.endLevel;

    public virtual World? NextWorld => null;
    public virtual World? PreviousWorld => null;

    public bool IsCampaign => !IsEvent;
    public bool IsTutorialWorld => Id == WorldManager.TutorialWorldId;
    public bool IsInFocus => Game.Outside.worldInFocus == this;

    /// <summary>
    /// Builds what the records tell of: its shops, its areas and their zones, its story. A lab is the world's own kind, so it
    /// adds that itself.
    /// </summary>
    protected void Build(WorldContent content)
    {
        foreach (var shop in content.shops)
            shopManager.SetConfig(new WorldShopConfig(this, shop));
        foreach (var row in content.areas)
        {
            var area = new Area(this, row);
            foreach (var zoneId in row.zoneIds)
                _ = new Zone(zoneId, content.zones[zoneId], area);
        }
        (source, eventConfig, InjectedOffers) = (content.source, content.map, content.offers);
        (narrationManager, characters) = (new(this, content.narrations), content.characters);
    }

    /// <summary>Makes what depends on the player's AB tests, and begins a first run in every area.</summary>
    public void HandleNewUser()
    {
        foreach (var area in areas)
            area.HandleNewUser();
        RefreshResearch();
    }

    /// <summary>The player has beaten the stage. The endless stage of a live event has id -1, and whoever has beaten that has beaten all.</summary>
    public bool HasBeaten(int stageId) => HighestStageBeat < 0 || HighestStageBeat >= stageId;

    /// <summary>The stage with this id, or null.</summary>
    public LevelState? Stage(int stageId) => LevelManager.TryGetValue(stageId);
}
