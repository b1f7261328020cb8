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

    /// <summary>Multiplies the colours (red, green, blue, alpha) of this node's own graphic.</summary>
    public Vector4 Tint;

    /// <summary>Multiplies the alpha of this node and all below it.</summary>
    public float Alpha;

    /// <summary>A layer of its own, drawn and hit by its number; null draws the node with its parent.</summary>
    public int? Layer;

    /// <summary>Not drawn and not hit, but still running.</summary>
    public bool Hidden;

    public static readonly Pose Default = new() { Box = Box.Fill, Scale = Vector2.One, Tint = Vector4.One, Alpha = 1 };
}
