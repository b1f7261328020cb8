using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Shows the player what he has found. It is his when he has seen it.</summary>
sealed class ThingFoundDelivery : Tutorial
{
    RewardPackage Package => ((ThingFoundOpener)Task).package;

    /// <summary>It may open above the upgrades and the large sheets, from which many of these things come.</summary>
    public override bool ShouldBlockTutorial =>
        Town.Tutorials.IsScreenMoving
        || (Task.isFirstFrame && (Town.GUI.IsAnimating || Town.GUI.TopDialog is { IsFullScreen: false } and not UpgradesDialogScript));

    public override void TakeAction()
    {
        var dialog = Town.GUI.Dialog<ThingFoundDialogScript>();
        if (Task.blockStep == 0)
        {
            Town.Show(Package);
            Task.IncrementBlockStep();
        }
        if (!dialog.IsOpen || dialog.State == BaseDialogAnimationState.AnimatingOut)
            Task.DeactivateTutorial();
    }
}

/// <summary>Takes what the makers have sent once the screen is quiet; that is shown in its turn.</summary>
sealed class MessageDelivery : Tutorial
{
    public override void TakeAction() => Task.DeactivateTutorial();
}

/// <summary>Celebrates an achievement. In the middle of that it becomes the player's.</summary>
sealed class AchievementDelivery : Tutorial
{
    Claimable Claimable => ((AchievementClaimer)Task).claimable;

    public override bool HasSomethingToDo => Town.Pools.ShopUnlockedFlyout.Taken.Count == 0;

    public override void TakeAction()
    {
        var dialog = Town.GUI.Dialog<ClaimDialogScript>();
        if (Claimable.IsClaimed || (Task.blockStep > 0 && !dialog.IsOpen))
            Task.DeactivateTutorial();
        else if (Task.blockStep == 0)
        {
            dialog.ActivateDialog(Claimable);
            Task.IncrementBlockStep();
        }
    }
}

/// <summary>Opens an offer by itself, out of its button on the map.</summary>
sealed class OfferPopUp : Tutorial
{
    public override bool HasSomethingToDo => Town.Map.Offers.IsUpToDate;

    public override void TakeAction()
    {
        var task = (PopUpOffer)Task;
        if (Town.Map.Offers.ButtonOf(task.Offer) is { } button)
        {
            Town.GUI.Dialog<StoreCardOfferDialogScript>().ActivateDialog(task.Offer, button);
            task.HandlePoppedUp();
            return;
        }
        Game.Server.SendGenericMessage("PopUpOffer::TakeAction", $"{task.Offer.Promo.InternalName} is not on the map");
        task.DeactivateTutorial();
    }
}
