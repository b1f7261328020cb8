using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The time of a stage is up: whatever is open closes, and the player sees how far he came.</summary>
sealed class TimedStageEnder : Tutorial
{
    public override bool ShouldDeactivate => Outside.levelInFocus is not { IsTimed: true };

    public override bool HasSomethingToDo => Outside.levelInFocus is { Status: StageStatus.Expired };

    /// <summary>Dialogs do not keep it back: it closes them.</summary>
    public override bool ShouldBlockTutorial => Town.Tutorials.IsScreenMoving || Town.GUI.IsAnimating;

    public override void TakeAction()
    {
        if (Town.GUI.TopDialog is { } dialog) dialog.Close();
        else EndStage(Outside.levelInFocus!);
    }

    void EndStage(LevelState stage)
    {
        Task.ResetTutorial();
        stage.ForfeitTimedStage();
        Town.GUI.Dialog<LevelStartDialogScript>().ActivateFinishDialog(stage);
    }
}
