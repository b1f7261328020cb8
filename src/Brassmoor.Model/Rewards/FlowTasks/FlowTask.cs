using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>
/// A note that something waits for the player: what kind of thing, how far it has come, and what it delivers.
/// It goes into his save; when its turn comes, the <see cref="IFlowTaskHost"/> shows it to him.
/// </summary>
public partial class FlowTask(GameState game, FlowTaskKind kind)
{
    public readonly GameState Game = game;
    public readonly FlowTaskKind Kind = kind;

    /// <summary>The major step. It is saved: after a restart the task goes on with this step's first block.</summary>
    public int tutorialStep;

    /// <summary>The block within the major step.</summary>
    public int blockStep;

    /// <summary>It has not acted yet since it was activated or reset.</summary>
    public bool isFirstFrame = true;

    double delayLeft;
    Action? delayedStep;

    /// <summary>It waits for its next block or step.</summary>
    public bool IsDelaying => delayedStep != null;

    /// <summary>No touch may reach anything while it waits.</summary>
    public bool IsBlockingAllTouches { get; private set; }

    /// <summary>The task with the highest one goes first.</summary>
    public virtual float GetPriority() => Kind.Priority;

    /// <summary>What it is about is there. Whether the screen is free for it is the host's to say.</summary>
    public virtual bool HasSomethingToDo() => true;

    /// <summary>It has lost its point.</summary>
    public virtual bool ShouldDeactivate() => false;

    /// <summary>Goes on to the next block, after some seconds if need be.</summary>
    public void IncrementBlockStep(double delay = 0, bool blockAllTouches = false) =>
        Increment(delay, blockAllTouches, () => blockStep++);

    /// <summary>Goes on to the first block of the next major step, after some seconds if need be.</summary>
    public void IncrementTutorialStep(double delay = 0, bool blockAllTouches = false) =>
        Increment(delay, blockAllTouches, () =>
        {
            (tutorialStep, blockStep) = (tutorialStep + 1, 0);
            Game.TutorialManager.MarkAsDirty(this);
        });

    /// <summary>Begins anew and lets the others have their turn first.</summary>
    public virtual void ResetTutorial()
    {
        CancelDelay();
        tutorialStep = blockStep = 0;
        isFirstFrame = true;
        Game.TutorialManager.Release(this);
    }

    /// <summary>Ends the task, seen or not. What it owes the player, he gets now.</summary>
    public virtual void DeactivateTutorial()
    {
        CancelDelay();
        if (Game.TutorialManager.Deactivate(this))
            GiveWhatItTeaches();
    }

    public virtual void SaveIntoDictionary(JsonObject dictionary)
    {
        dictionary["t"] = Kind.ToString();
        dictionary["s"] = tutorialStep;
    }

    /// <summary>Lets the delay run.</summary>
    internal void Wait(double seconds)
    {
        if (delayedStep == null || (delayLeft -= seconds) > 0)
            return;
        delayedStep();
        CancelDelay();
    }

    void Increment(double delay, bool blockAllTouches, Action step)
    {
        if (delay > 0)
            (delayLeft, IsBlockingAllTouches, delayedStep) = (delay, blockAllTouches, step);
        else
            step();
    }

    void CancelDelay() => (IsBlockingAllTouches, delayedStep) = (false, null);
}
