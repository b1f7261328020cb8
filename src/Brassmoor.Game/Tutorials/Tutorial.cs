using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// How a flow task is played on the screen. Each frame in which it is its turn TakeAction does a little: it waits, or shows
/// something once and goes on to the next block.
/// </summary>
abstract partial class Tutorial
{
    /// <summary>The note in the queue: its step, its block, and what it delivers.</summary>
    public FlowTask Task { get; internal set; } = null!;

    public GameScript Town { get; internal set; } = null!;

    protected GameState Game => Task.Game;
    protected Outside Outside => Task.Game.Outside;

    /// <summary>Called in every frame, whosever turn it is.</summary>
    public virtual void UpdateState() { }

    /// <summary>What it is about is past.</summary>
    public virtual bool ShouldDeactivate => false;

    /// <summary>The screen shows what it is about.</summary>
    public virtual bool HasSomethingToDo => true;

    /// <summary>
    /// The screen is busy. A task begins only where no dialog is open; once it has begun it goes on above those that it opens itself.
    /// </summary>
    public virtual bool ShouldBlockTutorial => Task.isFirstFrame ? !Town.Tutorials.IsScreenQuiet : Town.Tutorials.IsScreenMoving;

    public abstract void TakeAction();

    /// <summary>The button that it asked for was tapped, and is about to do what it does.</summary>
    public virtual void HandleForcedClick(BouncyButton button) => Task.IncrementBlockStep();

    /// <summary>The button that it asked for cannot be used.</summary>
    public virtual void HandleForcedClickRefused() => Task.DeactivateTutorial();

    /// <summary>The narrator was answered.</summary>
    public virtual void DialogButtonClicked() => Task.IncrementBlockStep();

    /// <summary>A line of the story was read.</summary>
    public virtual void NarrationStepDone() => Task.IncrementBlockStep();

    /// <summary>The task has ended, or begins anew.</summary>
    public virtual void CleanUp() { }
}
