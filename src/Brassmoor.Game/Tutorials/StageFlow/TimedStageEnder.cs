using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The time of a stage is up: what would help in the race closes, and the player may buy more time or begin anew.</summary>
sealed class TimedStageEnder : Tutorial
{
    public override bool ShouldDeactivate => Outside.levelInFocus is not { IsTimed: true };

    public override bool HasSomethingToDo => Outside.levelInFocus is { Status: StageStatus.Expired } && Town.GUI.Open<ExtraTimeDialogScript>() == null;

    /// <summary>Everything else the player reads in peace.</summary>
    public override bool ShouldBlockTutorial => Town.Tutorials.IsScreenMoving || Town.GUI.IsAnimating || Town.GUI.TopDialog is { } dialog
        && !HelpsInRace(dialog);

    public override void TakeAction()
    {
        if (Town.GUI.TopDialog is { } dialog)
        {
            dialog.Close();
            return;
        }
        Town.GUI.Dialog<ExtraTimeDialogScript>().ActivateDialog(Town.Stage.ButtonTimedStageExtensions);
        Task.ResetTutorial();
    }

    static bool HelpsInRace(BaseDialogScript dialog) =>
        dialog is FreeBoostsDialogScript { IsPrizeDue: false }
            or UpgradesDialogScript or ShopBoostsDialogScript or BoostUseErrorDialogScript or TimeWarpsDialogScript;
}
