using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Breathes: a beat larger, a beat back.</summary>
static class Pulse
{
    const float Growth = 0.07f;

    /// <summary>Begins, and tells how to end it.</summary>
    public static Action Start(Node node)
    {
        var size = node.Scale;
        var pulse = node.Motion.Play(Tween.Each(Beat.Two, t => node.Scale = size * (1 + Growth * MathF.Sin(MathF.PI * t))));
        pulse.LoopInfinitely();
        return () =>
        {
            pulse.Kill();
            node.Scale = size;
        };
    }
}
