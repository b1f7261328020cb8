using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// A picture that flies once and goes back to its pool. Taken back early, as when what it flies over is closed, it ends where it is
/// and says nothing.
/// </summary>
public abstract class Flyout : Image, IPooled
{
    /// <summary>Above every dialog, and below what a lesson lifts above the flyouts.</summary>
    protected const int Raised = (int)SortingOrderPosition.AboveImageFlyouts - 500;

    /// <summary>One that grows on its way has a larger box and begins scaled down: a picture that is scaled up is blurred.</summary>
    protected const float OwnSize = 128;

    protected Flyout() => (KeepsAspect, Box) = (true, Box.Centre(OwnSize, OwnSize));

    /// <summary>Its flight. When all of it has been played, the flyout lands.</summary>
    public Sequence Sequence { get; private set; } = new();

    /// <summary>Begins an empty flight, to be filled in this frame.</summary>
    protected void TakeOff() => Sequence = Motion.Play(new Sequence()).OnComplete(Land);

    /// <summary>It has arrived.</summary>
    protected virtual void Land() => ReturnToPool();

    protected abstract void ReturnToPool();

    public virtual void HandleReturn() => Sequence.KillIfNecessary(autoComplete: false);

    protected override void Disabled()
    {
        if (Parent != null && Screen != null)
            ReturnToPool();
    }
}
