using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Hears what happens in the game, and tells those whom it concerns in the order written here.</summary>
public sealed partial class GameScript : IAudience
{
    void IAudience.CoinsWaiting(Area area)
    {
        if (!IsSwitchingFocus && !Stage.IsAnimating)
            GUI.Dialog<WelcomeBackDialogScript>().ActivateDialog(area.currentStage!);
    }

    void IAudience.RunsCompleted(ShopState shop, long runs, double coins) => Stage.HandleRuns(shop, runs, coins);

    void IAudience.LabTicksCompleted(Lab lab, long ticks)
    {
        if (GUI.Open<LabDialogScript>() is { } dialog)
            dialog.HandleRuns(ticks);
        else if (Game.Outside is { isMapInFocus: true } && !GUI.HasOpenDialogs)
            Map.WorldScript!.LabOnMap?.HandleRuns(ticks);
    }

    /// <summary>What he gets may lead the player to something new: to other places, or into a laboratory.</summary>
    void IAudience.RewardClaimed(Reward reward)
    {
        Map.Buttons.IsPortalNew |= reward is RewardGadgetLevel { gadgetType: GadgetType.PortalDevice, level: 1 };
        if (Game.Outside.isMapInFocus)
            Map.Buttons.RefreshUI(Game);
    }

    /// <summary>
    /// It is the player's already. In the store he sees it at once, elsewhere when the screen is quiet, even if that is after a restart.
    /// </summary>
    void IAudience.ThingFound(RewardPackage package)
    {
        GUI.Open<BuyMoreGemsDialogScript>()?.Close();
        if (GUI.Open<Store3DialogScript>() is { State: BaseDialogAnimationState.Up } && GUI.Open<ThingFoundDialogScript>() == null)
            Show(package);
        else
            package.Deliver();
    }

    void IAudience.HandleReport(GenericMessage message) =>
        Report($"{message.message} {message.details["details"]}");

    void IAudience.HandleStorageTrouble(StorageTrouble trouble) => news.Enqueue(trouble);
}
