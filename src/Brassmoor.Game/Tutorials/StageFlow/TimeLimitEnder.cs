namespace Brassmoor.Game;

/// <summary>
/// Shows that a time limit has passed. Before that, it closes the dialogs whose boosts, coins and upgrades would come
/// too late, and waits until the player has closed any other dialog.
/// </summary>
abstract class TimeLimitEnder : Tutorial
{
    public override bool ShouldBlockTutorial =>
        Town.Tutorials.IsScreenMoving
        || Town.GUI.IsAnimating
        || (Town.GUI.TopDialog is { } dialog && !IsTooLate(dialog));

    public override void TakeAction()
    {
        if (Town.GUI.TopDialog is { } dialog)
            dialog.Close();
        else
            ShowEnd();
    }

    protected abstract void ShowEnd();

    static bool IsTooLate(BaseDialogScript dialog) =>
        dialog
            is FreeBoostsDialogScript { IsPrizeDue: false }
                or UpgradesDialogScript
                or ShopBoostsDialogScript
                or BoostUseErrorDialogScript
                or TimeWarpsDialogScript;
}
