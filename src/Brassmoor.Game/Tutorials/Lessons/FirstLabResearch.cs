using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>In the laboratory: what a shop has learnt it never forgets. The first science makes one faster.</summary>
sealed class FirstLabResearch : Tutorial
{
    Lab Lab => Game.WorldManager.World1.lab!;

    LabDialogScript? Dialog => Town.GUI.TopDialog as LabDialogScript;

    /// <summary>The latest of the first shops that the player has opened: it is the slowest.</summary>
    int ShopIdToUpgrade => Game.WorldManager.World1.FirstStage.zone.shopStates.Take(3).Last(shop => shop.config.IsDiscovered).shopId;

    public override bool ShouldDeactivate => Task.blockStep == 0 && Lab.ShopTotalLevel(ShopIdToUpgrade) > 0;

    public override bool HasSomethingToDo => Outside.worldInFocus is World1 && Dialog is { State: BaseDialogAnimationState.Up };

    /// <summary>It takes place in a dialog.</summary>
    public override bool ShouldBlockTutorial => Town.Tutorials.IsScreenMoving || (Task.isFirstFrame && Town.GUI.IsAnimating);

    /// <summary>Below the few shops that there are. A low window has no room there.</summary>
    NarratorPosition Place => Town.Height > 2400 ? NarratorPosition.Floor : NarratorPosition.Top;

    public override void TakeAction()
    {
        if (Dialog!.ButtonOf(ShopIdToUpgrade, trackIndex: 0) is not { } button)
            return;
        switch (Task.blockStep)
        {
            case 0:
                Tell(Loc.S("Here are <color=!highlight>permanent</color> upgrades for our shops."), "Ok", Place, "Viz");
                Town.Tutorials.Undim();
                break;
            case 1 when button.IsInteractable:
                ForceClick(button, TapperOrientation.DownLeft, new(Loc.S("Let's <color=!highlight>improve</color> the <color=!speed>speed</color> of our %1.",
                    // What the step brings and costs stays free.
                    Game.WorldManager.World1.shopManager.GetConfig(ShopIdToUpgrade).Name), Place, "Viz"), point: new(0.94f, 0.55f));
                break;
            case 2:
                Tell(Loc.S("Nice! It's permanently <color=!speed>faster</color> now!"), "Great", Place, "Viz");
                break;
            default:
                End();
                break;
        }
    }
}
