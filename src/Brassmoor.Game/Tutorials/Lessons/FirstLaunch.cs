using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>How it all began: the boss has no more use for the inventor, but she has her robots.</summary>
sealed class FirstLaunch : StoryScene
{
    public override bool ShouldDeactivate => Outside.worldInFocus is not World1;

    public override bool HasSomethingToDo => Outside.isMapInFocus;

    protected override Action[] Lines =>
    [
        Do(() => Town.Audio.PlayMusicForArea(Game.WorldManager.World1.FirstArea), Beat.Two),
        Right("Viz", "Alright <color=!boss>boss,</color> the <color=!robot>robots</color> are ready!"),
        Left("VavudozodProud", "Excellent. I’m going to work them into the ground."),
        Both("Vavudozod", "Also...\n<color=!boss>you're fired!!!</color>", "VizSurprised", null),
        Right("VizSurprised", "But my <color=!robot>robots!!!</color>"),
    ];

    /// <summary>She is at work when the map appears, and also when the story is taken up in its middle.</summary>
    public override void UpdateState()
    {
        if (HasSomethingToDo)
            Town.Map.GoToLaboratory();
    }

    public override void CleanUp() => Town.Map.GoHome();
}
