using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A pulse that starts after a delay, and after the one before. Its owner calls Step in every frame.</summary>
sealed class LatePulse(Func<Tween> make)
{
    Tween? sequence;
    float wait = -1;

    public void In(float seconds)
    {
        var earliest = Math.Max(seconds, sequence.TimeLeft());
        wait = Math.Max(wait, earliest);
    }

    public void Step(Motion motion, float seconds)
    {
        if (wait < 0)
            return;
        wait -= seconds;
        if (wait < 0)
            sequence = motion.Play(make());
    }

    public void Stop()
    {
        wait = -1;
        sequence.KillIfNecessary(autoComplete: true);
    }
}
