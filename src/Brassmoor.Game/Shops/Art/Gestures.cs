using System.Numerics;
using Brassmoor.Engine;
using static System.MathF;

namespace Brassmoor.Game;

/// <summary>
/// What the parts of a shop can do. A gesture ends where it began, so any two can follow each other or happen at once.
/// Heights and ways are canvas units, angles degrees against the clock.
/// </summary>
static class Gestures
{
    /// <summary>Crouches, jumps, lands heavily.</summary>
    public static Tween Hop(this Node node, float height, float seconds = Beat.Half, float softness = 0.14f) => node.Gesture(seconds, t =>
    {
        const float Leaves = 0.24f, Lands = 0.72f;
        if (t < Leaves) return Flattened(-softness * Sin(PI * t / Leaves));
        if (t >= Lands) return Flattened(-1.2f * softness * Ringing((t - Lands) / (1 - Lands)));
        var flight = (t - Leaves) / (Lands - Leaves);
        return Flattened(0.8f * softness * Abs(1 - (2 * flight)) * Min(1, 8 * Min(flight, 1 - flight))) with { Move = new(0, height * 4 * flight * (1 - flight)) };
    });

    /// <summary>Is pressed together and springs back.</summary>
    public static Tween Squash(this Node node, float softness = 0.14f, float seconds = Beat.Half) =>
        node.Gesture(seconds, t => Flattened(-softness * Ringing(t)));

    /// <summary>Leans over and comes back.</summary>
    public static Tween Nod(this Node node, float angle, float seconds = Beat.Half) => node.Gesture(seconds, t => new(Turn: angle * Sin(PI * t)));

    /// <summary>Swings to both sides, more in the middle of the time than at its ends.</summary>
    public static Tween Wag(this Node node, float angle, float seconds = Beat.One, int times = 2) =>
        node.Gesture(seconds, t => new(Turn: angle * Sin(PI * t) * Sin(2 * PI * times * t)));

    /// <summary>Goes somewhere, stays a while and comes back.</summary>
    /// <param name="stay">The part of the time that it stays there.</param>
    public static Tween Visit(this Node node, float x, float y, float seconds = Beat.One, float stay = 0.5f, float turn = 0) => node.Gesture(seconds, t =>
    {
        var way = (1 - stay) / 2;
        var there = Ease.InOutSine(Min(1, Min(t, 1 - t) / way));
        return new(new Vector2(x, y) * there, Turn: turn * there);
    });

    /// <summary>Grows to all sides and shrinks again.</summary>
    public static Tween Swell(this Node node, float size = 0.1f, float seconds = Beat.Half) =>
        node.Gesture(seconds, t => new(Grow: new(size * Sin(PI * t))));

    /// <summary>Draws a breath.</summary>
    public static Tween Breathe(this Node node, float depth = 0.02f, float seconds = 2 * Beat.One) =>
        node.Gesture(seconds, t => Flattened(depth * Sin(PI * t)));

    /// <summary>Trembles.</summary>
    public static Tween Shiver(this Node node, float strength = 5, float seconds = Beat.Half) => node.Gesture(seconds, t =>
        new(strength * Min(1, 6 * Min(t, 1 - t)) * new Vector2(Sin(60 * t * seconds * PI / 2), 0.6f * Cos(47 * t * seconds * PI / 2))));

    /// <summary>An extra flies in an arc and is gone where it lands.</summary>
    public static Tween Fly(this Node extra, float x, float y, float height, float seconds = Beat.One, float turn = 0) => Tween.Each(seconds, t =>
    {
        extra.Alpha = t is > 0 and < 1 ? 1 : 0;
        extra.Position = new(x * t, (y * t) + (height * 4 * t * (1 - t)));
        extra.Angle = turn * t;
        extra.Scale = new(Min(1, Min(0.5f + (4 * t), 0.4f + (5 * (1 - t)))));
    });

    /// <summary>An extra appears, drifts away and fades: steam, a bubble, a note.</summary>
    public static Tween Drift(this Node extra, float x, float y, float seconds = Beat.Two, float turn = 0) => Tween.Each(seconds, t =>
    {
        extra.Alpha = Min(1, Min(6 * t, 3 * (1 - t)));
        extra.Position = new((x * t) + (0.12f * y * Sin(2 * PI * t)), y * Ease.OutSine(t));
        extra.Angle = turn * t;
        extra.Scale = new(0.45f + (0.55f * Ease.OutQuad(Min(1, 2 * t))));
    });

    /// <summary>Another picture takes the part's place for a while.</summary>
    public static Tween Become(this Node part, Node extra, float seconds) => Tween.Each(seconds, t =>
        (part.Alpha, extra.Alpha) = t is > 0 and < 1 ? (0, 1) : (1, 0));

    /// <summary>An extra is there for a while.</summary>
    public static Tween Appear(this Node extra, float seconds) => Tween.Each(seconds, t => extra.Alpha = t is > 0 and < 1 ? 1 : 0);

    /// <summary>What grows in height loses in width.</summary>
    static Bearing Flattened(float height) => new(Grow: new(-0.7f * height, height));

    /// <summary>Down at once, up a little too far, and still.</summary>
    static float Ringing(float t) => (1 - t) * (1 - t) * Sin(3 * PI * Sqrt(t));
}
