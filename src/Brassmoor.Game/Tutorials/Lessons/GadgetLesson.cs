using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A new gadget waits at the edge of the map: the player is led to it, and then left to find out what it does.</summary>
/// <param name="find">Its button.</param>
/// <param name="who">The key of whoever presents it.</param>
abstract class GadgetLesson(Func<MapGadgets, MapGadgetButton> find, TapperOrientation finger, string who) : Tutorial
{
    protected abstract string Invitation { get; }

    MapGadgetButton Button => find(Town.Map.Gadgets);

    public override bool HasSomethingToDo => Outside.isMapInFocus && (HasBegun || Button.IsActive || Button.OnClick == null);

    public override void TakeAction()
    {
        if (Task.blockStep == 0 && Button.OnClick != null) ForceClick(Button, finger, new(Invitation, NarratorPosition.Dynamic, who));
        else if (Town.GUI.TopDialog is { } dialog) HandOver(dialog);
        else End();
    }
}

/// <summary>The toolbox, which fills itself.</summary>
sealed class UnlockItemVariableReward() : GadgetLesson(gadgets => gadgets.VariableReward, TapperOrientation.UpRight, "VizExcited")
{
    public override bool ShouldDeactivate => !Game.ItemVariableReward.ShouldExist;

    protected override string Invitation => Loc.S("It's a self-replenishing box of goodies!");
}
