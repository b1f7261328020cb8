using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>All that can be saved, animated or lifted of a node, as one value: copy it to save, assign it to restore.</summary>
public struct Pose
{
    public Box Box;

    /// <summary>1 is as drawn; negative mirrors.</summary>
    public Vector2 Scale;

    /// <summary>Degrees, against the clock.</summary>
    public float Angle;

    /// <summary>Multiplies the colours (red, green, blue, alpha) of what this node itself draws.</summary>
    public Vector4 Tint;

    /// <summary>Multiplies the alpha of this node and all below it.</summary>
    public float Alpha;

    /// <summary>
    /// A layer of its own: higher ones are drawn later and touched first, wherever the node hangs, and no clip above it cuts
    /// it. Null draws it with its parent; the screen itself is layer 0.
    /// </summary>
    public int? Layer;

    /// <summary>Not drawn and not touched, but still running.</summary>
    public bool IsHidden;

    public static readonly Pose Default = new() { Box = Box.Fill, Scale = Vector2.One, Tint = Vector4.One, Alpha = 1 };
}
