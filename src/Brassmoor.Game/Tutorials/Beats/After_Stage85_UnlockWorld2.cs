using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The boss is beaten, and gone. The clouds on his summit part, and there is where he went.</summary>
sealed class After_Stage85_UnlockWorld2 : Tutorial
{
    const int LastStage = 85;

    public override bool ShouldDeactivate => HighestUnlockedStage > LastStage;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: World1 };

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0:
                Town.Map.ScrollToTop();
                NextBlock();
                break;
            case 1:
                NarrateRight("ZudozB", Loc.S("<color=!highlight>WOOOOO!</color>"));
                break;
            case 2:
                NarrateRight("VizExcited", Loc.S("<color=!highlight>We win!</color> Get out of here!"));
                break;
            case 3:
                NarrateLeft("VavudozodProud", Loc.S("<color=!boss>Ugh!</color> We'll see about that..."));
                break;
            case 4:
                Town.Tutorials.DisableNarrationMode();
                Town.Tutorials.Undim();
                Town.Map.Quake(Town.Map.View<World1Script>().PartClouds(6 * Beat.One));
                NextBlock();
                break;
            case 5:
                Town.Tutorials.Dim();
                NarrateRight("VizSkeptical",
                    Loc.S("<color=!highlight>%1 escaped... into a</color> <color=!legendary>portal?!?!</color>", Game.WorldManager.World1.BossNameShort));
                break;
            case 6:
                NarrateLeft("Vaza", Loc.S("<color=!robot>***Detecting***</color>\nUnusual energy nearby."));
                break;
            case 7:
                NarrateRight("Viz", Loc.S("Thanks <color=!robot>%1...</color> <color=!highlight>Let's see where it goes!</color>",
                    SettingsConfig.RobotName(Game)));
                break;
            case 8:
                NarrateLeft("ZudozB", Loc.S("<color=!highlight>Yeaaah!</color> Let's go get 'em good!"));
                break;
            case 9:
                NarrateLeft("MotivationalSpeaker", Loc.S("<color=!speed>YOU CAN DO IT!!!</color>"));
                break;
            case 10:
                NarrateRight("VizSurprised", Loc.S("You can <color=!highlight>talk?!?!</color>"));
                break;
            default:
                End();
                break;
        }
    }
}
