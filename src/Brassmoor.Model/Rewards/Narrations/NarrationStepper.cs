using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>A scene of the story that waits until the screen shows what it speaks of.</summary>
public sealed class NarrationStepper(GameState game, NarrationType type, int value, int worldId) : FlowTask(game, FlowTaskKind.NarrationStepper)
{
    public readonly NarrationType Type = type;
    public readonly int Value = value;
    public readonly int WorldId = worldId;

    /// <summary>Null when this version's content has it no more.</summary>
    public Narration? Narration => field ??= Game.WorldManager.TryGetValue(WorldId)?.narrationManager.TryGetValue(Type, Value);

    public override bool HasSomethingToDo() => Game.Outside.worldInFocus is { } world && world.Id == WorldId && Type switch
    {
        NarrationType.BeforeStartStage => Game.Outside.levelInFocus is { Status: StageStatus.Ready } stage && stage.id == Value,
        NarrationType.AfterStartStage => Game.Outside.levelInFocus is { Status: not StageStatus.Ready } stage && stage.id == Value,
        NarrationType.AfterBeatStage => Game.Outside.isMapInFocus && world.HighestStageBeat == Value,
        NarrationType.AfterUnlockStage => Game.Outside.isMapInFocus && world.HighestStageUnlockAnimated == Value,
        _ => Game.Outside.isMapInFocus,
    };

    /// <summary>The world of a live event comes later than the save that has noted the scene, and nobody comes back to one that is over.</summary>
    public override bool ShouldDeactivate() => Narration == null
        ? !Game.EventsService.IsWorldToCome(WorldId)
        : Game.Outside.worldInFocus?.Id != WorldId && Game.EventsService.IsWorldOver(WorldId);

    /// <summary>Ends it, and does what the scene's closing words promise.</summary>
    public override void DeactivateTutorial()
    {
        var commands = Narration?.closingCommands ?? [];
        base.DeactivateTutorial();
        foreach (var command in commands)
            KeyedCommandManager.Run(Game, command.key, command.details);
    }

    public override void SaveIntoDictionary(JsonObject dictionary)
    {
        base.SaveIntoDictionary(dictionary);
        dictionary["k"] = Type.ToString();
        dictionary["v"] = Value;
        dictionary["w"] = WorldId;
    }
}
