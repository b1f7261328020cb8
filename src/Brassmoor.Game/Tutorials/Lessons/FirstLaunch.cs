using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>How it all began: the boss has no more use for the inventor, but she has her robots.</summary>
sealed class FirstLaunch : Tutorial
{
    public override bool ShouldDeactivate => Outside.worldInFocus is not World1;

    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0:
                Town.Audio.PlayMusicForArea(Game.WorldManager.World1.FirstArea);
                NextBlock(Beat.One);
                break;
            case 1:
                NarrateRight("Viz", Loc.S("Alright <color=!boss>boss,</color> the <color=!robot>robots</color> are ready!"));
                break;
            case 2:
                NarrateLeft("VavudozodProud", Loc.S("Excellent. I’m going to work them into the ground."));
                break;
            case 3:
                NarrateBoth("Vavudozod", "VizSurprised", Loc.S("Also...\n<color=!boss>you're fired!!!</color>"), null);
                break;
            case 4:
                NarrateRight("VizSurprised", Loc.S("But my <color=!robot>robots!!!</color>"));
                break;
            default:
                End();
                break;
        }
    }
}
