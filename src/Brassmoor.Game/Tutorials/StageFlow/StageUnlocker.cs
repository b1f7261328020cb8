namespace Brassmoor.Game;

/// <summary>Shows on the map that a stage has opened.</summary>
sealed class StageUnlocker : Tutorial
{
    public override bool ShouldDeactivate => !Outside.isMapInFocus;

    public override bool HasSomethingToDo => Outside.worldInFocus is { HasStageToUnlock: true };

    public override void TakeAction()
    {
        Town.Map.AnimateStageUnlocks();
        Task.DeactivateTutorial();
    }
}
