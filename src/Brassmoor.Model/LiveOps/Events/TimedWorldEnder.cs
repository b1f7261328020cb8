namespace Brassmoor.Model;

/// <summary>Waits for the end of the run in the event that the player looks at. Whoever shows him the results lets him leave it then.</summary>
public sealed class TimedWorldEnder(EventWorld world) : FlowTask(world.Game, FlowTaskKind.TimedWorldEnder)
{
    public readonly EventWorld world = world;

    public override bool HasSomethingToDo() => world.IsInFocus && world.IsRunOver;

    public override bool ShouldDeactivate() => !world.IsInFocus;

    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        world.HandleTimeRunningOut();
    }
}
