using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A bar of a shop. It is dim while the shop stands still; full, its stripes run.</summary>
sealed class ShopBar(Ramp ramp, float hidden) : Bar(ramp, hidden)
{
    float brightness = 1;

    /// <summary>Shows a shop that never stops.</summary>
    /// <param name="way">How far the stripes move.</param>
    public void Run(float way)
    {
        Value = 1;
        Stripes += way;
    }

    /// <summary>Takes one beat from dim to bright and back.</summary>
    public void Shine(bool isRunning, float seconds)
    {
        var goal = isRunning ? 1 : ZvColor.dim;
        if (brightness == goal)
            return;
        var step = (1 - ZvColor.dim) * seconds / Beat.One;
        brightness += Math.Clamp(goal - brightness, -step, step);
        TrackTint = new Vector4(brightness, brightness, brightness, 1);
    }
}
