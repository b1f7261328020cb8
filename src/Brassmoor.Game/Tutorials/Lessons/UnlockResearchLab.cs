using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The laboratory on the map is set going, and then entered for the first time.</summary>
sealed class UnlockResearchLab : Tutorial
{
    World Country => Game.WorldManager.World1;
    LabOnMap? Building => Town.Map.WorldScript?.LabOnMap;
    BouncyButton Entrance => Town.Map.Buttons.Lab;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: World1 };

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0 when Building is { IsInteractable: true } && Entrance.OnClick != null:
                Town.Map.ScrollMapPosition(Country.areas[1].FirstStage, animate: true);
                NextBlock();
                break;
            case 1:
                ForceClick(Building!, TapperOrientation.DownLeft,
                    new(Loc.S("Run the %1 to generate <color=!science>Science!</color>", Country.GetShopUpgraderName(true)), NarratorPosition.Dynamic, "Viz"));
                break;
            case 2:
                ForceClick(Entrance, TapperOrientation.DownRight,
                    new(Loc.S("Let's research our first <color=!highlight>shop improvement!</color>"), NarratorPosition.Dynamic, "VizExcited"));
                break;
            case 3 when Town.GUI.TopDialog is { } dialog:
                HandOver(dialog);
                break;
            default:
                End();
                break;
        }
    }
}
