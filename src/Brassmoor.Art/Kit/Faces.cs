using SkiaSharp;
using static Brassmoor.Art.Outline;

namespace Brassmoor.Art;

/// <summary>Whoever and whatever smiles in this town. Buildings do not.</summary>
public static class Faces
{
    /// <summary>Two dots and a smile, for balls, drops, tacos and batteries. At size 1 it suits a ball of radius 50.</summary>
    public static void Face(this Pen pen, float x, float y, float size = 1, SKColor? colour = null) => pen.At(x, y, face =>
    {
        face.DotEyes(-15, 17, -6, 6, 8, colour);
        face.Ink("M-15 14Q2 26 19 13", 6, colour);
    }, size);

    /// <summary>A townsperson: a ball for a head, two dots, a smile. Hat or hair comes on top.</summary>
    /// <param name="look">Where he looks: left when negative.</param>
    public static void Folk(this Pen pen, float x, float y, float radius, Ramp skin, float look = 0) => pen.At(x, y, head =>
    {
        head.Shape(Circle(0, 0, 40), skin);
        head.DotEyes(-13 + look, 15 + look, -2, 5, 7);
        head.Ink($"M{-10 + look} 14Q{look} 25 {13 + look} 13", 5);
    }, radius / 40);

    /// <summary>A pair of dots, or of arcs while their owner sleeps.</summary>
    public static void DotEyes(this Pen pen, float left, float right, float y, float width, float height, SKColor? colour = null)
    {
        foreach (var x in (ReadOnlySpan<float>)[left, right])
        {
            if (pen.IsNight)
                pen.Ink($"M{x - width - 3} {y}Q{x} {y + height + 4} {x + width + 3} {y}", 5, colour);
            else
                pen.Fill(Oval(x, y, width, height), colour ?? Ramp.Plum);
        }
    }

    public static void ShutEye(this Pen pen, float x, float y, float radius) =>
        pen.Ink($"M{x - radius} {y}Q{x} {y + (0.8f * radius)} {x + radius} {y}", 14);

    /// <summary>A wide open eye of the cast, with a glint that makes it alive.</summary>
    /// <param name="lookX">Where the pupil stands, from the middle.</param>
    public static void Eye(this Pen pen, float x, float y, float radius, float lookX = 0, float lookY = 0, float pupil = 0.56f, float tall = 1)
    {
        if (pen.IsNight)
        {
            pen.ShutEye(x, y, radius);
            return;
        }
        pen.Shape(Oval(x, y, radius, radius * tall), Ramp.White);
        var (px, py, size) = (x + lookX, y + lookY, radius * pupil);
        pen.Fill(Oval(px, py, size, size * 1.12f), Ramp.Plum);
        pen.Fill(Circle(px - size * 0.32f, py - size * 0.42f, size * 0.34f), Ramp.Chalk);
        pen.Fill(Circle(px + size * 0.3f, py + size * 0.42f, size * 0.16f), Ramp.Chalk.Fade(0.8f));
    }
}
