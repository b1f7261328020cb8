using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>Something on the map for which one stops: outlined, about 300 wide, standing on y = 0.</summary>
/// <param name="Idle">How it passes the time: it poses the thing, which turns and grows around its foot, at a moment.</param>
sealed record Sight(Action<Pen> Art, Action<Node, Moment>? Idle = null)
{
    /// <summary>A part that turns.</summary>
    public Action<Pen>? Wheel { get; init; }

    /// <summary>The point around which it does; y grows upward.</summary>
    public Vector2 Hub { get; init; }

    public bool Moves => Wheel != null || Idle != null;

    /// <summary>All of it at one instant.</summary>
    public void Draw(Pen pen)
    {
        Art(pen);
        if (Wheel != null)
            pen.At(Hub.X, -Hub.Y, Wheel);
    }

    /// <summary>What it needs under it, when that is not what its region has.</summary>
    public Action<Backdrop>? Floor { get; init; }
}

/// <summary>How the things on the map pass the time.</summary>
static class Idle
{
    /// <summary>On the water or in the air.</summary>
    public static void Floats(Node thing, Moment now)
    {
        thing.Position.Y += 9 * now.Swing(1.3);
        thing.Angle = 2.5f * now.Swing(0.9, 1);
    }

    /// <summary>As one does who is busy, or who hangs on a rope.</summary>
    public static void Sways(Node thing, Moment now) => thing.Angle = 2.2f * now.Swing(2.3);

    /// <summary>Fast asleep.</summary>
    public static void Breathes(Node thing, Moment now)
    {
        var breath = 0.018f * now.Swing(1.5);
        thing.Scale = new(1 - (breath * 0.5f), 1 + breath);
    }

    /// <summary>Two hops, and then a rest.</summary>
    public static void Hops(Node thing, Moment now)
    {
        var time = 3.4f * now.PartOf(3.4);
        var hop = MathF.Max(0, 1 - time) * MathF.Abs(MathF.Sin(time * MathF.Tau));
        thing.Position.Y += 46 * hop;
        thing.Scale = new(1 - (0.05f * hop), 1 + (0.05f * hop));
    }

    /// <summary>It rings, and nobody gets up.</summary>
    public static void Rings(Node thing, Moment now)
    {
        var ring = MathF.Max(0, 1 - (4.6f * now.PartOf(4.6)));
        thing.Angle = 5 * ring * now.Swing(47);
    }
}
