using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>
/// Where a node lies in its parent: an anchor box in fractions of the parent (0,0 is its lower left corner), and from there
/// a position and a size in canvas units. y grows upward.
/// </summary>
public struct Box
{
    public Vector2 AnchorMin;
    public Vector2 AnchorMax;

    /// <summary>The point of the node itself that Position places, in fractions from its lower left corner.</summary>
    public Vector2 Pivot;

    /// <summary>From the anchor box's point at Pivot to the node's own pivot.</summary>
    public Vector2 Position;

    /// <summary>The node's size minus that of its anchor box.</summary>
    public Vector2 SizeDelta;

    /// <summary>From the lower left anchor to the node's lower left corner.</summary>
    public readonly Vector2 OffsetMin => Position - SizeDelta * Pivot;

    /// <summary>From the upper right anchor to the node's upper right corner.</summary>
    public readonly Vector2 OffsetMax => Position + SizeDelta * (Vector2.One - Pivot);

    /// <summary>Fills the parent.</summary>
    public static readonly Box Fill = new() { AnchorMax = Vector2.One, Pivot = new(0.5f) };

    /// <summary>A size around a point given from the parent's centre.</summary>
    public static Box Centre(float width, float height, float x = 0, float y = 0) =>
        new() { AnchorMin = new(0.5f), AnchorMax = new(0.5f), Pivot = new(0.5f), Position = new(x, y), SizeDelta = new(width, height) };
}
