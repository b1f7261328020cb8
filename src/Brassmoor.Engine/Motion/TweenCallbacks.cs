namespace Brassmoor.Engine;

/// <summary>What may be said of a tween that is perhaps not there, and what a tween calls.</summary>
public static class TweenCallbacks
{
    /// <summary>There is one, and it has neither been killed nor played to its end.</summary>
    public static bool IsAlive(this Tween? tween) => tween is { IsActive: true, IsComplete: false };

    /// <summary>Kills a tween that is alive, after bringing it to its end state when asked to. Tells whether there was one.</summary>
    public static bool KillIfNecessary(this Tween? tween, bool autoComplete)
    {
        if (!tween.IsAlive())
            return false;
        tween!.Kill(autoComplete);
        return true;
    }

    /// <summary>Called when it has played to its end, and only then. Replaces the one before; null removes it.</summary>
    public static TTween OnComplete<TTween>(this TTween tween, Action? callback) where TTween : Tween
    {
        tween.Completed = callback;
        return tween;
    }

    /// <summary>Called once when its life ends, by itself or early. Replaces the one before; null removes it.</summary>
    public static TTween OnKill<TTween>(this TTween tween, Action? callback) where TTween : Tween
    {
        tween.Killed = callback;
        return tween;
    }
}
