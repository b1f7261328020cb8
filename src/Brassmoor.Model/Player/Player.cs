namespace Brassmoor.Model;

/// <summary>The player: who he is, how far he got, and what goes with him from world to world.</summary>
public sealed partial class Player(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>Names the player to the server and in every save file.</summary>
    public string UserGuid = "";

    /// <summary>The client version that created the player.</summary>
    public int installVersion = GameState.clientVersion;

    /// <summary>The player began against the live server, not one for developers.</summary>
    public bool wasCreatedOnProd = game.Surroundings.Settings.IsLive;

    /// <summary>This device's session, as the server last confirmed it.</summary>
    public SessionMetadata sessionMetadata = SessionMetadata.Of(game.Surroundings.Device);

    /// <summary>When the server met the player first, in Unix milliseconds.</summary>
    public long createdAtMs = -1;

    /// <summary>The stage on which the map opens.</summary>
    public int stageSagaFocus;

    /// <summary>The science of all campaign worlds.</summary>
    public long SagaScience;

    /// <summary>Server messages that were shown.</summary>
    public readonly List<int> receivedMessageIds = [];

    /// <summary>The last keyed command that was carried out.</summary>
    public int lastProcessedCommandId;

    public float musicVolume = 1;
    public float sfxVolume = 1;

    /// <summary>The client version that was rated last, and the stage at which the question came last; -1 = never.</summary>
    public int lastClientVersionRated = -1, lastStageAskedToRate = -1;

    /// <summary>The file "p" has something to save.</summary>
    public bool IsDirty;

    /// <summary>The furthest stage of the campaign whose unlock the player has seen; the prologue does not count.</summary>
    public LevelState? HighestUnlockAnimatedLevelState => Furthest(w => w.HighestStageUnlockAnimated);

    public int HighestUnlockedStageId => HighestUnlockAnimatedLevelState?.id ?? 0;

    /// <summary>The furthest stage of the campaign that the player has beaten.</summary>
    public LevelState? HighestBeatLevelState => Furthest(w => w.HighestStageBeat);

    public int HighestBeatLevelId => HighestBeatLevelState?.id ?? 0;

    /// <summary>The map will open on this stage. It stays where it is while the player is in the prologue or at an event.</summary>
    public void SetStageToLoadFocus(LevelState stage)
    {
        if (stage.world.IsCampaign && !stage.world.IsTutorialWorld)
            stageSagaFocus = stage.IsEndless ? stage.area.endLevel : stage.id;
    }

    LevelState? Furthest(Func<World, int> stageId)
    {
        var worlds = Game.WorldManager.sagaWorlds;
        for (var i = worlds.Count - 1; i > 0; i--)
            if (worlds[i].Stage(stageId(worlds[i])) is { } stage)
                return stage;
        return null;
    }
}
