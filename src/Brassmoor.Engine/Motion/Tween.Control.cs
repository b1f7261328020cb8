namespace Brassmoor.Engine;

public abstract partial class Tween
{
    /// <summary>Goes back to the state from which it began and plays again.</summary>
    public void Restart()
    {
        if (IsActive)
            Rewind();
    }

    /// <summary>Goes to a time of its pass and plays on from there. What it would have called on the way is left out.</summary>
    public void GoTo(float seconds)
    {
        if (seconds < time)
            Rewind();
        Reach(seconds, false);
        IsComplete = false;
    }

    /// <summary>Plays the rest of its pass at once, with all that it calls.</summary>
    public void Complete()
    {
        Reach(Duration, true);
        KillIfComplete();
    }

    /// <summary>
    /// Ends its life where it stands, or first brings it to its end state. What it would have called on the way and its
    /// completion callback are left out; its kill callback runs.
    /// </summary>
    public void Kill(bool atEnd = false)
    {
        if (atEnd)
            Reach(Duration, false);
        if (!IsActive)
            return;
        IsActive = false;
        End();
        Killed?.Invoke();
    }

    /// <summary>Plays it again and again, until EndLooping or a kill.</summary>
    public void LoopInfinitely() => looping = true;

    /// <summary>Ends an endless tween: at once in its end state, or after its present pass.</summary>
    public void EndLooping(bool immediate)
    {
        looping = false;
        AutoKill = true;
        Completed = null;
        if (immediate)
            Kill(atEnd: true);
    }
}
