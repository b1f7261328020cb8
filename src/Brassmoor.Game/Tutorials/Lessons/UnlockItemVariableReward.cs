using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The toolbox, which fills itself: the player opens it for the first time.</summary>
sealed class UnlockItemVariableReward : Tutorial
{
    MapGadgetButton Button => Town.Map.Gadgets.VariableReward;

    public override bool ShouldDeactivate => !Game.ItemVariableReward.ShouldExist;

    public override bool HasSomethingToDo => Outside.isMapInFocus && (HasBegun || Button.IsActive);

    public override void TakeAction()
    {
        if (Task.blockStep == 0)
        {
            ForceClick(Button, TapperOrientation.UpRight, new(Loc.S("It's a self-replenishing box of goodies!"), NarratorPosition.Dynamic, "VizExcited"));
            return;
        }
        switch (Town.GUI.TopDialog)
        {
            case null:
                End();
                break;
            case VariableRewardDialogScript dialog when Task.blockStep == 1 && Game.ItemVariableReward.NumClaimable > 0:
                Lift(dialog);
                ForceClick(dialog.ButtonClaimReward, TapperOrientation.UpLeft);
                break;
            case var dialog:
                Lift(Town.GemsHUD);
                HandOver(dialog);
                break;
        }
    }
}
