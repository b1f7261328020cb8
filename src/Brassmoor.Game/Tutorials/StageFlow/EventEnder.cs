using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A run through a live event has come to its end: the player sees what has come of it.</summary>
sealed class EventEnder : Tutorial
{
    public override bool ShouldDeactivate => Task.ShouldDeactivate();

    public override bool HasSomethingToDo => Task.HasSomethingToDo();

    public override void TakeAction()
    {
        var world = ((TimedWorldEnder)Task).world;
        Task.DeactivateTutorial();
        Town.Stage.Pause();
        Town.GUI.Dialog<EventEndedDialogScript>().ActivateDialog(world);
    }
}
