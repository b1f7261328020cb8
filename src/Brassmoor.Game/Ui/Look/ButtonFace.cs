using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>How a rectangular button looks. Green means press to grow; steel means not yet.</summary>
public class ButtonFace : Surface
{
    Ramp ramp;
    bool isPressed;

    public ButtonFace(Ramp ramp) : base(null!)
    {
        this.ramp = ramp;
        Dress();
    }

    public Ramp Ramp { get => ramp; set => Dress(ref ramp, value); }

    /// <summary>Lies deeper, with a thin lower edge and no shadow.</summary>
    public bool IsPressed { get => isPressed; set => Dress(ref isPressed, value); }

    void Dress<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Dress();
    }

    void Dress()
    {
        var (ramp, isPressed) = (this.ramp, this.isPressed);
        Make = size => Of(size, ramp, isPressed);
    }

    static Picture Of(Vector2 size, Ramp ramp, bool isPressed)
    {
        var low = Math.Min(size.X, size.Y);
        var (radius, edge) = (Math.Clamp(low * 0.32f, 34, 70), Math.Clamp(low * 0.12f, 15, 26));
        return Face.Make($"button/{ramp.Base}/{isPressed}", size, radius, pen =>
        {
            if (!isPressed) pen.Fill(Outline.Card(0, 11, size.X, size.Y, radius, 3), Ramp.Plum.Fade(0.3f));
            var (top, lower) = isPressed ? (10, 4) : (0, edge);
            pen.Board(Outline.Card(0, top, size.X, size.Y - top, radius, 3), ramp, lower, light: 8);
            Gloss(pen, radius * 0.8f, top + 21, Math.Min(size.X * 0.16f, 46));
        }, line: 9);
    }

    static void Gloss(Pen pen, float x, float y, float length)
    {
        pen.Ink($"M{x} {y}h{length}", 9, Ramp.Chalk.Fade(0.85f));
        pen.Ink($"M{x + length + 20} {y}h.1", 9, Ramp.Chalk.Fade(0.85f));
    }
}

/// <summary>How a round button looks, rim and shadow included. Its box is its disc.</summary>
public class RoundFace(Ramp ramp) : Surface(size => Of(size, ramp))
{
    static Picture Of(Vector2 size, Ramp ramp)
    {
        var radius = size.X / 2;
        return Face.Make($"round/{ramp.Base}", size, radius, pen => pen.At(radius, radius, disc =>
        {
            disc.Fill(Outline.Circle(2, 14, radius + 8), Ramp.Plum.Fade(0.3f));
            disc.Fill(Outline.Circle(0, 0, radius + 13), Ramp.Rim);
            disc.Board(Outline.Circle(0, 0, radius), ramp, edge: radius * 0.17f, light: 8);
            disc.Ink($"M{-radius * 0.62f} {-radius * 0.42f}Q{-radius * 0.48f} {-radius * 0.62f} {-radius * 0.28f} {-radius * 0.72f}", 9, Ramp.Chalk.Fade(0.85f));
        }), line: 10);
    }
}
