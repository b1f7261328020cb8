using System.Numerics;

namespace Brassmoor.Engine;

public partial class Node
{
    /// <summary>How long a size must rest before pictures are drawn anew for it.</summary>
    const double SettlingSeconds = 0.2;

    Matrix3x2? seen;
    Vector2 seenSize;
    double settlesAt;

    /// <summary>A second tint, multiplied with the first: that of the state which a button shows.</summary>
    public Vector4 StateTint = Vector4.One;

    /// <summary>While it fades, nothing inside it shines through anything else inside it. What has a layer of its own fades by itself.</summary>
    public bool FadesAsOne;

    /// <summary>Cuts off what its children draw outside its box, and the touches there.</summary>
    public bool Clips;

    /// <summary>Catches the touches inside its box, even where nothing is to be seen.</summary>
    public bool Touchable;

    /// <summary>Touches pass through it and all below it to what lies behind.</summary>
    public bool IgnoresTouches;

    /// <summary>Counts the changes of what it draws, so that a still screen is not drawn again.</summary>
    internal int Revision { get; private set; }

    /// <summary>Whether it draws anything itself.</summary>
    protected internal virtual bool IsVisible => false;

    /// <summary>How far its drawing reaches beyond a box of this size.</summary>
    protected internal virtual float Reach(Vector2 size) => 0;

    /// <summary>Draws what belongs to this node itself; its children follow on top.</summary>
    protected internal virtual void Draw(Painter painter) { }

    /// <summary>Asks for the pictures that it would draw at this size, before it is seen.</summary>
    /// <param name="pixelsPerUnit">Of the canvas.</param>
    protected internal virtual void Ask(PictureStore pictures, Vector2 size, float pixelsPerUnit) { }

    /// <summary>Call it when Draw would draw something else than before. Pose, tints and flags are noticed without it.</summary>
    protected void Changed() => Revision++;

    /// <summary>Sets a field on which the drawing depends.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }

    /// <summary>Whether it lies where it lay in the last frame, and whether its size has rested.</summary>
    internal (bool IsInPlace, bool IsSettled) Follow(in Matrix3x2 matrix, Vector2 size, double now)
    {
        var last = seen ?? matrix;
        if (seen != null && (size != seenSize || !HasScaleOf(last, matrix)))
            settlesAt = now + SettlingSeconds;
        (seen, seenSize) = (matrix, size);
        return (last == matrix, now >= settlesAt);
    }

    static bool HasScaleOf(in Matrix3x2 a, in Matrix3x2 b) => a.M11 == b.M11 && a.M12 == b.M12 && a.M21 == b.M21 && a.M22 == b.M22;
}
