using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A picture that flies once and goes back to its pool. Taken back early, it ends where it is and says nothing.</summary>
public abstract class Flyout : Image, IPooled
{
    /// <summary>Above every dialog, and below what a lesson lifts above the flyouts.</summary>
    protected const int Raised = (int)SortingOrderPosition.AboveImageFlyouts - 500;

    protected Flyout() => (KeepsAspect, Box) = (true, Box.Centre(128, 128));

    /// <summary>Its flight. When all of it has been played, the flyout lands.</summary>
    public Sequence Sequence { get; private set; } = new();

    /// <summary>Begins an empty flight, to be filled in this frame.</summary>
    protected void TakeOff() => Sequence = Motion.Play(new Sequence()).OnComplete(Land);

    /// <summary>It has arrived, and must go back to its pool.</summary>
    protected abstract void Land();

    public virtual void HandleReturn() => Sequence.KillIfNecessary(autoComplete: false);
}
