using System.Numerics;

namespace Brassmoor.Engine;

/// <remarks>
/// How a node moves. What ends in To begins where the node is and ends at the given value; what ends in By adds up with all else
/// that moves the node. Without a named ease it is linear. Nothing moves before Motion plays it.
/// </remarks>
public partial class Node
{
    /// <summary>What plays the tweens and routines of its screen.</summary>
    public Motion Motion => Screen?.Motion ?? throw new InvalidOperationException("A node moves only on a screen");

    public Tween MoveTo(Vector2 position, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Position, value => Position = value, position, seconds, ease);

    public Tween MoveXTo(float x, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Position.X, value => Position.X = value, x, seconds, ease);

    public Tween MoveYTo(float y, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Position.Y, value => Position.Y = value, y, seconds, ease);

    public Tween MoveBy(Vector2 way, float seconds, Func<float, float>? ease = null) => Tween.By(Move, way, seconds, ease);

    /// <summary>Moves its pivot to a point of the screen, from wherever it hangs.</summary>
    public Tween MoveToWorld(Vector2 point, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => WorldPosition, value => WorldPosition = value, point, seconds, ease);

    /// <summary>Moves its pivot along a smooth line through points of the screen, at even speed.</summary>
    public Tween MoveAlong(Vector2[] points, float seconds, Func<float, float>? ease = null) =>
        Tween.Along(() => WorldPosition, value => WorldPosition = value, points, seconds, ease);

    public Tween ScaleTo(float scale, float seconds, Func<float, float>? ease = null) => ScaleTo(new Vector2(scale), seconds, ease);

    public Tween ScaleTo(Vector2 scale, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Scale, value => Scale = value, scale, seconds, ease);

    public Tween ScaleBy(Vector2 growth, float seconds, Func<float, float>? ease = null) => Tween.By(Grow, growth, seconds, ease);

    /// <summary>Turns to an angle the short way.</summary>
    public Tween TurnTo(float angle, float seconds, Func<float, float>? ease = null) =>
        Tween.Turn(() => Angle, value => Angle = value, angle, seconds, ease);

    /// <summary>Turns to an angle as it stands, whole turns included.</summary>
    public Tween SpinTo(float angle, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Angle, value => Angle = value, angle, seconds, ease);

    public Tween SpinBy(float angle, float seconds, Func<float, float>? ease = null) => Tween.By(Spin, new(angle), seconds, ease);

    public Tween TintTo(Vector4 tint, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Tint, value => Tint = value, tint, seconds, ease);

    /// <summary>Fades the node and all below it.</summary>
    public Tween FadeTo(float alpha, float seconds, Func<float, float>? ease = null) =>
        Tween.To(() => Alpha, value => Alpha = value, alpha, seconds, ease);

    /// <summary>Lets touches through or not at once, and fades in. No tween where there is nothing to fade or no time for it.</summary>
    public Tween? FadeIn(float seconds, bool touchable = true) => Fade(1, seconds, touchable);

    /// <summary>Lets touches pass from now on, and fades out. No tween where there is nothing to fade or no time for it.</summary>
    public Tween? FadeOut(float seconds) => Fade(0, seconds, false);

    /// <summary>
    /// Turns on by so many degrees, for what turns without end. After days an angle that only grows would count in steps that one sees.
    /// </summary>
    public void Rotate(float degrees) => Angle = (Angle + degrees) % 360;

    /// <inheritdoc cref="Tween.Shake"/>
    public Tween ShakePosition(float seconds, float strength, int vibrato = 30, bool fadeOut = true) =>
        Tween.Shake(Move, seconds, strength, vibrato, fadeOut);

    /// <inheritdoc cref="Tween.Shake"/>
    public Tween ShakeAngle(float seconds, float strength, int vibrato = 30, bool fadeOut = true) =>
        Tween.Shake(Spin, seconds, strength, vibrato, fadeOut);

    /// <inheritdoc cref="Tween.Punch"/>
    public Tween PunchScale(Vector2 push, float seconds, int vibrato = 10, float elasticity = 1) =>
        Tween.Punch(Grow, push, seconds, vibrato, elasticity);

    /// <inheritdoc cref="Tween.Punch"/>
    public Tween PunchAngle(float push, float seconds, int vibrato = 10, float elasticity = 1) =>
        Tween.Punch(Spin, new(push), seconds, vibrato, elasticity);

    /// <inheritdoc cref="Tween.Gesture"/>
    public Tween Gesture(float seconds, Func<float, Bearing> at) => Tween.Gesture(this, at, seconds);

    Tween? Fade(float alpha, float seconds, bool touchable)
    {
        IgnoresTouches = !touchable;
        if (seconds <= 0)
            Alpha = alpha;
        return Alpha == alpha ? null : FadeTo(alpha, seconds);
    }

    void Move(Vector2 way) => Position += way;

    void Grow(Vector2 growth) => Scale += growth;

    void Spin(Vector2 angle) => Angle += angle.X;
}
