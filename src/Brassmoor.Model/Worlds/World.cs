namespace Brassmoor.Model;

/// <summary>
/// A world: areas in order, each a run of zones, each a run of stages. It owns its shops and its lab, and lives through
/// time as a whole. The campaign's worlds are <see cref="SagaWorld"/>s; a live event brings a world of its own.
/// </summary>
public abstract partial class World(GameState game)
{
    public readonly GameState Game = game;

    public readonly List<Area> areas = [];
    public readonly List<int> shopIds = []; // whatever the player's variant of a zone, in the order of first mention
    public readonly Registry<Area> AreaManager = new(game);
    public readonly Registry<Zone> ZoneManager = new(game);
    public readonly Registry<LevelState> LevelManager = new(game);
    public readonly WorldShopManager shopManager = new();

    /// <summary>The research lab; some worlds have none.</summary>
    public Lab? lab;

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

    /// <summary>Makes what depends on the player's AB tests, and begins a first run in every area.</summary>
    public void HandleNewUser()
    {
        foreach (var area in areas)
            area.HandleNewUser();
        RefreshResearch();
    }

    /// <summary>The stage with this id, or null.</summary>
    public LevelState? Stage(int stageId) => LevelManager.TryGetValue(stageId);
}
