using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>
/// The ways in which a node moves. Those that end in By add up with each other on one node; those that end in To begin where it
/// is and end at the given value. Without a named ease they are linear.
/// </summary>
public static class NodeTweens
{
    public static Tween MoveTo(this Node node, Vector2 position, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Box.Position, value => node.Pose.Box.Position = value, position, seconds, ease);

    public static Tween MoveXTo(this Node node, float x, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Box.Position.X, value => node.Pose.Box.Position.X = value, x, seconds, ease);

    public static Tween MoveYTo(this Node node, float y, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Box.Position.Y, value => node.Pose.Box.Position.Y = value, y, seconds, ease);

    public static Tween MoveBy(this Node node, Vector2 way, float seconds, Func<float, float>? ease = null) =>
        Tween.By(node.Move, way, seconds, ease);

    /// <summary>Moves along a smooth line through points, at even speed.</summary>
    public static Tween MoveAlong(this Node node, Vector2[] points, float seconds, Func<float, float>? ease = null) =>
        Tween.Along(() => node.Pose.Box.Position, value => node.Pose.Box.Position = value, points, seconds, ease);

    public static Tween ScaleTo(this Node node, float scale, float seconds, Func<float, float>? ease = null) =>
        node.ScaleTo(new Vector2(scale), seconds, ease);

    public static Tween ScaleTo(this Node node, Vector2 scale, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Scale, value => node.Pose.Scale = value, scale, seconds, ease);

    public static Tween ScaleBy(this Node node, Vector2 growth, float seconds, Func<float, float>? ease = null) =>
        Tween.By(node.Grow, growth, seconds, ease);

    /// <summary>Turns to an angle the short way.</summary>
    public static Tween TurnTo(this Node node, float angle, float seconds, Func<float, float>? ease = null) =>
        Tween.Turn(() => node.Pose.Angle, value => node.Pose.Angle = value, angle, seconds, ease);

    /// <summary>Turns to an angle as it stands, whole turns included.</summary>
    public static Tween SpinTo(this Node node, float angle, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Angle, value => node.Pose.Angle = value, angle, seconds, ease);

    public static Tween SpinBy(this Node node, float angle, float seconds, Func<float, float>? ease = null) =>
        Tween.By(node.Spin, new(angle), seconds, ease);

    /// <summary>Fades the node and all below it.</summary>
    public static Tween FadeTo(this Node node, float alpha, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Alpha, value => node.Pose.Alpha = value, alpha, seconds, ease);

    public static Tween TintTo(this Node node, Vector4 tint, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Tint, value => node.Pose.Tint = value, tint, seconds, ease);

    /// <summary>Changes what the box adds to the size of its anchor box.</summary>
    public static Tween SizeTo(this Node node, Vector2 size, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => node.Pose.Box.SizeDelta, value => node.Pose.Box.SizeDelta = value, size, seconds, ease);

    /// <inheritdoc cref="Tween.Shake"/>
    public static Tween ShakePosition(this Node node, float seconds, float strength, int vibrato = 30, bool fadeOut = true) =>
        Tween.Shake(node.Move, seconds, strength, vibrato, fadeOut);

    /// <inheritdoc cref="Tween.Shake"/>
    public static Tween ShakeAngle(this Node node, float seconds, float strength, int vibrato = 30, bool fadeOut = true) =>
        Tween.Shake(node.Spin, seconds, strength, vibrato, fadeOut);

    /// <inheritdoc cref="Tween.Punch"/>
    public static Tween PunchScale(this Node node, Vector2 push, float seconds, int vibrato = 10, float elasticity = 1) =>
        Tween.Punch(node.Grow, push, seconds, vibrato, elasticity);

    /// <inheritdoc cref="Tween.Punch"/>
    public static Tween PunchAngle(this Node node, float push, float seconds, int vibrato = 10, float elasticity = 1) =>
        Tween.Punch(node.Spin, new(push), seconds, vibrato, elasticity);

    static void Move(this Node node, Vector2 way) => node.Pose.Box.Position += way;

    static void Grow(this Node node, Vector2 growth) => node.Pose.Scale += growth;

    static void Spin(this Node node, Vector2 angle) => node.Pose.Angle += angle.X;
}
