using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Breathes: a beat larger, a beat back.</summary>
static class Pulse
{
    const float Growth = 0.15f;

    /// <summary>Begins, and tells how to end it: when it is back at its size.</summary>
    public static Action Start(Node node)
    {
        var pulse = node.Motion.Play(node.Gesture(Beat.Two, part => new(Grow: new Vector2(Growth * (1 - Math.Abs((2 * part) - 1))))));
        pulse.LoopInfinitely();
        return () => pulse.EndLooping(immediate: false);
    }
}
