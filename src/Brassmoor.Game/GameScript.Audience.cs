using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Hears what happens in the game, and tells those whom it concerns in the order written here.</summary>
public sealed partial class GameScript : IAudience
{
    void IAudience.CoinsWaiting(Area area)
    {
        if (!IsSwitchingFocus && !Stage.IsAnimating) GUI.Dialog<WelcomeBackDialogScript>().ActivateDialog(area.currentStage!);
    }

    void IAudience.RunsCompleted(ShopState shop, long runs, double coins) => Stage.HandleRuns(shop, runs, coins);
}
