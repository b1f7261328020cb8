using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The time of a stage is up: whatever is open closes, and the player may buy more of it or begin anew.</summary>
sealed class TimedStageEnder : Tutorial
{
    public override bool ShouldDeactivate => Outside.levelInFocus is not { IsTimed: true };

    public override bool HasSomethingToDo => Outside.levelInFocus is { Status: StageStatus.Expired } && Town.GUI.Open<ExtraTimeDialogScript>() == null;

    /// <summary>Dialogs do not keep it back: it closes them.</summary>
    public override bool ShouldBlockTutorial => Town.Tutorials.IsScreenMoving || Town.GUI.IsAnimating;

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
}
