using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>
/// A window onto larger contents, which are dragged, wheeled and glide on. Anchors and pivot of the contents say to which edge
/// they keep while they are smaller than the window.
/// </summary>
public class ScrollView : Node, IDraggable, IWheelable
{
    /// <summary>What is left of the speed after a second of gliding.</summary>
    const float Glide = 0.135f;

    /// <summary>Slower than this it stands still, in units a second.</summary>
    const float Slowest = 5;

    /// <summary>How firmly it comes back from beyond its end.</summary>
    const float Spring = 20;

    const float UnitsPerNotch = 220;

    Vector2 velocity, grabbedAt, contentAt, lastPosition, wheeled;
    bool isHeld;

    /// <summary>Scrolls vertically unless told otherwise.</summary>
    /// <param name="content">Holds the contents. Its box is as large as they are.</param>
    public ScrollView(Node content)
    {
        (Clips, Touchable) = (true, true);
        Content = content;
        Add(content);
    }

    public Node Content { get; }

    /// <summary>The directions in which it moves. Without either it lets drags pass to what lies around it.</summary>
    public bool IsVertical = true, IsHorizontal;

    /// <summary>Neither finger nor wheel move the contents, only the program does.</summary>
    public bool IsFixed
    {
        get;
        set
        {
            if (value && !field)
                Stop();
            field = value;
        }
    }

    /// <summary>The contents have moved, by whatever cause. Comes at most once a frame.</summary>
    public event Action? Scrolled;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => velocity; set => velocity = value; }

    /// <summary>From 0, the left or lower end, to 1, the right or upper end.</summary>
    public Vector2 Share
    {
        get
        {
            var (low, room) = (LowerLeft, Content.Size * Content.Scale - Size);
            return new(room.X > 0 ? -low.X / room.X : 0, room.Y > 0 ? -low.Y / room.Y : 0);
        }
        set => Content.Position -= OnAxes(LowerLeft + value * Vector2.Max(Vector2.Zero, Content.Size * Content.Scale - Size));
    }

    /// <summary>Glides to something in it that cannot be seen whole.</summary>
    public void Reveal(Node node)
    {
        var (one, other) = (FromWorld(node.WorldPoint(Vector2.Zero)), FromWorld(node.WorldPoint(Vector2.One)));
        var (low, high) = (Vector2.Min(one, other), Vector2.Max(one, other));
        var way = OnAxes(Vector2.Max(Vector2.Zero, -low) - Vector2.Max(Vector2.Zero, high - Size));
        if (way != Vector2.Zero)
            wheeled = way;
    }

    bool IDraggable.TakesDrags => !IsFixed && (IsVertical || IsHorizontal);

    /// <summary>Ends all movement where it is.</summary>
    public void Stop() => velocity = wheeled = Vector2.Zero;

    void IDraggable.Grab(Pointer pointer) => Stop();

    void IDraggable.DragStart(Pointer pointer) => (isHeld, grabbedAt, contentAt) = (true, pointer.Position, Content.Position);

    void IDraggable.Drag(Pointer pointer)
    {
        if (IsFixed)
            return;
        Content.Position = contentAt + OnAxes(pointer.Position - grabbedAt);
        var beyond = Overshoot();
        Content.Position += beyond - Resist(beyond);
    }

    void IDraggable.DragEnd(Pointer pointer) => isHeld = false;

    void IWheelable.Wheel(float steps)
    {
        if (IsFixed)
            return;
        velocity = Vector2.Zero;
        wheeled -= IsVertical ? new(0, steps * UnitsPerNotch) : new(steps * -UnitsPerNotch, 0);
        wheeled = OnAxes(wheeled);
    }

    protected internal override void LateFrame(float seconds)
    {
        if (seconds > 0)
        {
            if (isHeld)
                velocity = Vector2.Lerp(velocity, (Content.Position - lastPosition) / seconds, Math.Min(1, seconds * 10));
            else
                Move(seconds);
        }
        if (Content.Position == lastPosition)
            return;
        lastPosition = Content.Position;
        Scrolled?.Invoke();
    }

    void Move(float seconds)
    {
        var part = wheeled * (1 - MathF.Exp(-18 * seconds));
        wheeled = wheeled.LengthSquared() < 1 ? Vector2.Zero : wheeled - part;
        var beyond = Overshoot();
        if (wheeled != Vector2.Zero)
        {
            Content.Position += part;
            Content.Position += Overshoot();
            return;
        }
        (velocity.X, var x) = Move(velocity.X, beyond.X, seconds);
        (velocity.Y, var y) = Move(velocity.Y, beyond.Y, seconds);
        if (x != 0 || y != 0)
            Content.Position += new Vector2(x, y);
    }

    /// <summary>The new speed and the way on one axis: a spring beyond the end, gliding before it.</summary>
    static (float Velocity, float Way) Move(float velocity, float beyond, float seconds)
    {
        if (Math.Abs(beyond) > 0.01f) // less is rounding
        {
            var (pull, fade) = (velocity - Spring * beyond, MathF.Exp(-Spring * seconds));
            var left = (pull * seconds - beyond) * fade;
            return Math.Abs(left) < 0.5f ? (0, beyond) : (pull * fade - Spring * left, left + beyond);
        }
        velocity *= MathF.Pow(Glide, seconds);
        return Math.Abs(velocity) < Slowest ? (0, 0) : (velocity, velocity * seconds);
    }

    /// <summary>The way back to where the contents cover the window.</summary>
    Vector2 Overshoot()
    {
        var (low, size, window, pivot) = (LowerLeft, Content.Size * Content.Scale, Size, Content.Box.Pivot);
        return OnAxes(new(Overshoot(low.X, size.X, window.X, pivot.X), Overshoot(low.Y, size.Y, window.Y, pivot.Y)));
    }

    static float Overshoot(float low, float size, float window, float pivot) =>
        size <= window ? (window - size) * pivot - low : Math.Clamp(low, window - size, 0) - low;

    /// <summary>What is left of a way beyond the end: the further, the harder.</summary>
    Vector2 Resist(Vector2 beyond)
    {
        var window = Size;
        return beyond * window / (window + 0.55f * Vector2.Abs(beyond)) * 0.55f;
    }

    Vector2 LowerLeft => Content.Box.PivotIn(Size) - Content.Size * Content.Scale * Content.Box.Pivot;

    Vector2 OnAxes(Vector2 way) => new(IsHorizontal ? way.X : 0, IsVertical ? way.Y : 0);
}
