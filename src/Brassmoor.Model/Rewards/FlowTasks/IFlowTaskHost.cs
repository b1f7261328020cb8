namespace Brassmoor.Model;

/// <summary>
/// The screen's side of the flow tasks. The bodies here are those of a game without a screen: every task is settled as soon
/// as its turn comes.
/// </summary>
public interface IFlowTaskHost
{
    /// <summary>Asked of every task in every step: it has lost its point and ends without being shown.</summary>
    bool ShouldDeactivate(FlowTask task) => false;

    /// <summary>The screen is quiet enough for the task and shows what the task is about.</summary>
    bool IsReadyFor(FlowTask task) => true;

    /// <summary>One frame of the task's show. The last one deactivates the task.</summary>
    void TakeAction(FlowTask task) => task.DeactivateTutorial();

    /// <summary>The task ends or begins anew: undo what its show changed on the screen.</summary>
    void CleanUp(FlowTask task)
    {
    }
}

/// <summary>Settles what waits for the player, as if he had tapped everything away.</summary>
public sealed class SilentHost : IFlowTaskHost;
