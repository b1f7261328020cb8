using System.Diagnostics.CodeAnalysis;

namespace Brassmoor.Engine;

/// <summary>Plays the tweens and routines of one screen. Its time is that of the wall clock, whatever the game's does.</summary>
public sealed class Motion
{
    readonly List<Tween> tweens = [];
    readonly List<Routine> routines = [];
    int played;

    /// <summary>
    /// Plays a tween from the next step on. One that has ended begins anew, so what is played often is built once.
    /// Where there is none, nothing happens.
    /// </summary>
    [return: NotNullIfNotNull(nameof(tween))]
    public TTween? Play<TTween>(TTween? tween) where TTween : Tween
    {
        if (tween == null)
            return null;
        if (!tween.IsAlive())
            tween.Renew();
        tween.Seed = played++;
        if (!tween.IsListed)
            tweens.Add(tween);
        tween.IsListed = true;
        return tween;
    }

    /// <summary>Starts a routine: its first part runs now, the others in later steps.</summary>
    public Routine Start(IEnumerable<Func<bool>?> steps)
    {
        var routine = new Routine(steps);
        routine.Step();
        if (routine.IsRunning)
            routines.Add(routine);
        return routine;
    }

    /// <summary>Moves everything on. What is started on the way begins with the next step.</summary>
    public void Step(float seconds)
    {
        for (int i = 0, count = routines.Count; i < count; i++)
            routines[i].Step();
        routines.RemoveAll(routine => !routine.IsRunning);
        for (int i = 0, count = tweens.Count; i < count; i++)
            Step(tweens[i], seconds);
        tweens.RemoveAll(HasEnded);
    }

    /// <summary>Ends every tween where it stands.</summary>
    public void KillAll()
    {
        for (var i = 0; i < tweens.Count; i++)
            tweens[i].Kill();
    }

    static bool HasEnded(Tween tween)
    {
        if (tween.IsActive)
            return false;
        tween.IsListed = false;
        return true;
    }

    static void Step(Tween tween, float seconds)
    {
        try
        {
            tween.Step(seconds);
        }
        catch
        {
            tween.Kill(); // or it would throw in every frame, and those after it would stand still
            throw;
        }
    }
}
