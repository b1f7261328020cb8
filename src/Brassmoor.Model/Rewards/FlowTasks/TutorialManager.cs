namespace Brassmoor.Model;

/// <summary>The queue of what waits for the player. One task at a time has the screen, the most urgent first.</summary>
public sealed partial class TutorialManager(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>Shows the tasks.</summary>
    public IFlowTaskHost Host = new SilentHost();

    readonly List<FlowTask> unsaved = [];
    readonly List<FlowTask> saved = [];

    /// <summary>The task that has the screen. It keeps it until it is deactivated or reset.</summary>
    public FlowTask? UnderwayTutorial { get; private set; }

    /// <summary>Every task that waits or is underway, in the order in which they were activated.</summary>
    public IEnumerable<FlowTask> ActiveTutorials => unsaved.Concat(saved);

    public int NumActive(FlowTaskKind kind)
    {
        var count = 0;
        foreach (var task in unsaved)
            if (task.Kind == kind)
                count++;
        foreach (var task in saved)
            if (task.Kind == kind)
                count++;
        return count;
    }

    public bool AnyActive(FlowTaskKind kind) => NumActive(kind) > 0;

    /// <summary>Queues a task that needs nothing but its kind. Null when <paramref name="cap"/> of the kind are active already.</summary>
    public FlowTask? ActivateNew(FlowTaskKind kind, int cap = int.MaxValue) =>
        NumActive(kind) < cap ? Activate(new FlowTask(Game, kind)) : null;

    /// <summary>Queues a task.</summary>
    public T Activate<T>(T task) where T : FlowTask
    {
        ListOf(task).Add(task);
        MarkAsDirty(task);
        return task;
    }

    /// <summary>Ends all tasks of a kind, the most urgent first.</summary>
    public void DeactivateAll(FlowTaskKind kind)
    {
        while (ActiveTutorials.Where(task => task.Kind == kind).MaxBy(task => task.GetPriority()) is { } next)
            next.DeactivateTutorial();
    }

    /// <summary>Ends all that waits for the player. What it owes him, he gets. The end of an event's run waits for the clock alone, and stays.</summary>
    public void DeactivateAll()
    {
        while (ActiveTutorials.Where(task => task is not TimedWorldEnder).MaxBy(task => task.GetPriority()) is { } next)
            next.DeactivateTutorial();
    }

    /// <summary>Lets the task whose turn it is act. Called late in every step; false when there was nothing to do.</summary>
    public bool LateStep(double seconds)
    {
        Retire(unsaved, seconds);
        Retire(saved, seconds);
        var next = UnderwayTutorial == null ? Choose(saved, Choose(unsaved, null)) : IsReady(UnderwayTutorial) ? UnderwayTutorial : null;
        if (next == null || next.IsDelaying)
            return false;
        UnderwayTutorial = next;
        Host.TakeAction(next);
        UnderwayTutorial?.isFirstFrame = false;
        return true;
    }

    /// <summary>Takes a task from the queue. False when it was not there.</summary>
    internal bool Deactivate(FlowTask task)
    {
        if (!ListOf(task).Remove(task))
        {
            Game.Server.SendGenericMessage($"Tutorials: Attempted to deactivate a non-active {task.Kind} tutorial");
            return false;
        }
        Release(task);
        MarkAsDirty(task);
        return true;
    }

    /// <summary>The note in the save is no longer true.</summary>
    internal void MarkAsDirty(FlowTask task) => Game.Player.IsDirty |= task.Kind.ShouldSerialize;

    /// <summary>Lets the others have their turn. The task that was underway goes on where it was when it is chosen again.</summary>
    public void Postpone()
    {
        UnderwayTutorial?.isFirstFrame = true;
        UnderwayTutorial = null;
    }

    /// <summary>Takes the screen back from a task.</summary>
    internal void Release(FlowTask task)
    {
        Host.CleanUp(task);
        if (UnderwayTutorial == task)
            UnderwayTutorial = null;
    }

    List<FlowTask> ListOf(FlowTask task) => task.Kind.ShouldSerialize ? saved : unsaved;

    // The lists may change under way: what one task does can activate others, or end them.
    void Retire(List<FlowTask> tasks, double seconds)
    {
        for (var i = tasks.Count - 1; i >= 0; i--)
        {
            if (i >= tasks.Count)
                continue;
            var task = tasks[i];
            task.Wait(seconds);
            if (task.ShouldDeactivate() || Host.ShouldDeactivate(task))
                task.DeactivateTutorial();
        }
    }

    // Among equals the latest goes first.
    FlowTask? Choose(List<FlowTask> tasks, FlowTask? best)
    {
        for (var i = tasks.Count - 1; i >= 0; i--)
            if (IsReady(tasks[i]) && (best == null || tasks[i].GetPriority() > best.GetPriority()))
                best = tasks[i];
        return best;
    }

    bool IsReady(FlowTask task) => task.HasSomethingToDo() && Host.IsReadyFor(task);
}
