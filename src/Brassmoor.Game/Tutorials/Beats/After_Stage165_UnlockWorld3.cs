using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The doctor gives in, and the lid is lifted from his portal.</summary>
sealed class After_Stage165_UnlockWorld3 : Tutorial
{
    const int LastStage = 165;

    public override bool ShouldDeactivate => HighestUnlockedStage > LastStage;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: World2 };

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0:
                Town.Map.ScrollToTop();
                NextBlock();
                break;
            case 1:
                NarrateRight("ZuzodidivShocked", Loc.S("Impossible!"));
                break;
            case 2:
                NarrateLeft("VizFrustrated", Loc.S("You’re nothing but a thief..."));
                break;
            case 3:
                NarrateLeft("ZudozB", Loc.S("And you’re not even good at that!"));
                break;
            case 4:
                NarrateLeft("VizExcited",
                    Loc.S("Sign here, <color=!boss>%1.</color> The <color=!robot>Robot rights</color> are mine.", Game.WorldManager.World2.BossNameShort));
                break;
            case 5:
                NarrateRight("ZuzodidivShocked", Loc.S("This is outrageous!"));
                break;
            case 6:
                NarrateLeft("Viz", Loc.S("Return what’s mine or we’ll have no choice but to..."));
                break;
            case 7:
                NarrateRight("ZuzodidivShocked", Loc.S("Alright! I yield! I shall terminate my experiments."));
                break;
            case 8:
                NarrateLeft("ZudozB", Loc.S("Don’t ever show your face again!"));
                break;
            case 9:
                NarrateLeft("VizSkeptical", Loc.S("Now... where could <color=!boss>%1</color> have gone?", Game.WorldManager.World1.BossNameShort));
                break;
            case 10:
                Town.Tutorials.DisableNarrationMode();
                Town.Tutorials.Undim();
                Town.Map.Quake(Town.Map.View<World2Script>().OpenLab(6 * Beat.One));
                NextBlock();
                break;
            case 11:
                Town.Tutorials.Dim();
                NarrateRight("ZudozB", Loc.S("Oh boy..."));
                break;
            case 12:
                NarrateLeft("VizExcited", Loc.S("Here we go!"));
                break;
            default:
                End();
                break;
        }
    }
}
