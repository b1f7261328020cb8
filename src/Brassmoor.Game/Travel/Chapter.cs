using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A chapter of the story, as the travel dialog offers it.</summary>
/// <param name="world">Null for the one after the last: nobody has seen it yet.</param>
public sealed class Chapter(WorldManager worlds, SagaWorld? world)
{
    public SagaWorld? World => world;

    public LocText Name => world == null ? new("Chapter %1", worlds.sagaWorlds.Count) : new(() => world.WorldName);

    /// <summary>On its postcard and through the gate: a square of which the middle matters.</summary>
    public Picture? View => world?.Find("/chapter.png");

    /// <summary>That of the light behind its door.</summary>
    public Ramp Colour => world switch
    {
        null => Ramp.Grape,
        TutorialWorld => Ramp.Teal,
        World1 => Ramp.Sky,
        _ => Ramp.Berry,
    };

    /// <summary>The highest one is shown first; among equals, the first in the row.</summary>
    public float SelectionPriority => world?.SelectionPriority ?? float.MinValue;

    /// <summary>Its door is still closed.</summary>
    public bool IsBehindDoor => world is null or { IsInFocus: false, IsDoorOpened: false };

    /// <summary>Its door is closed, and the player may open it.</summary>
    public bool CanBeOpened => IsBehindDoor && world is { IsUnlockable: true };

    /// <summary>How far the player is there.</summary>
    public LocText Status => world switch
    {
        null when worlds.LastSagaWorld.HasEverBeatLastStage => "Under construction...",
        null => After(worlds.LastSagaWorld),
        { IsUnlockable: false } => After(world.PreviousWorld!),
        { IsUnlocked: false } => "Unlocked",
        _ => new("%1/%2 Stages Beat", Math.Min(NumBeat(world), world.endLevel), world.endLevel),
    };

    /// <summary>What the player can do about it. Empty while it is locked.</summary>
    public LocText Button =>
        world is { IsInFocus: true } ? "You Are Here"
        : !IsBehindDoor ? IsNear ? "Travel" : "Warp"
        : CanBeOpened ? "Open"
        : default;

    /// <summary>The laboratory stands in the town of the first chapter.</summary>
    bool IsNear => world is not World2 && worlds.Game.Outside.worldInFocus is TutorialWorld or World1;

    static LocText After(World last) => new("Complete %1 to unlock", new LocArg(() => last.WorldName));

    /// <summary>The stages of the chapters are numbered through.</summary>
    static int NumBeat(SagaWorld world) => world.IsTutorialWorld ? world.HighestStageBeat : world.Game.Player.HighestBeatLevelId;
}
