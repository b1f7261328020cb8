using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Zuviv U has found something shiny, and it is on sale.</summary>
sealed class After_Stage8_StarterPack : Tutorial
{
    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0 when Game.WorldManager.World1.UsesPrologue:
                End();
                break;
            case 0:
                NarrateRight("VizSkeptical", Loc.S(
                    "How many <color=!coins>coins</color> did you spend on that <color=!legendary>%1?!</color>", Game.ItemAdViewer.GetName(false)));
                break;
            case 1:
                NarrateLeft("ZudozB", Loc.S("Ummmm..."));
                break;
            case 2:
                NarrateRight("VizFrustrated", Loc.S("<color=!boss>Zuviv U!!!</color>"));
                break;
            case 3:
                NarrateLeft("ZudozB", Loc.S("<color=!highlight>Don't worry!</color> Everything "
                    + "<color=#FF4040>s</color><color=#FF8000>h</color><color=#FBEC35>i</color><color=#76E9FE>n</color><color=#D880FF>y</color> here is..."));
                break;
            case 4:
                NarrateBoth("ZudozB", "VizExcited", Loc.S("<color=!coins>on sale!!!</color>"), Loc.S("<color=!coins>on sale???</color>"));
                break;
            case 5:
                Game.OffersEngine.UnlockStarterPack();
                Town.Tutorials.DisableNarrationMode();
                NextBlock();
                break;
            case 6 when Town.Map.Offers.First is { } offer:
                var text = Loc.S("Let's check the <color=!highlight>sales</color> before it's too late!");
                ForceClick(offer, TapperOrientation.UpLeft, new(text, NarratorPosition.Dynamic, "Viz"), point: new(0.5f, 0.5f));
                break;
            default:
                End();
                break;
        }
    }
}
