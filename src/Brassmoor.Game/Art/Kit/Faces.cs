using SkiaSharp;
using static Brassmoor.Game.Outline;

namespace Brassmoor.Game;

/// <summary>Whoever and whatever smiles in this town. Buildings do not.</summary>
public static class Faces
{
    /// <summary>Two dots and a smile, for balls, drops, tacos and batteries. At size 1 it suits a ball of radius 50.</summary>
    public static void Face(this Pen pen, float x, float y, float size = 1, SKColor? colour = null) => pen.At(x, y, face =>
    {
        face.Fill(Oval(-15, -6, 6, 8), colour ?? Ramp.Plum);
        face.Fill(Oval(17, -6, 6, 8), colour ?? Ramp.Plum);
        face.Ink("M-15 14Q2 26 19 13", 6, colour);
    }, size);

    /// <summary>A townsperson: a ball for a head, two dots, a smile. Hat or hair comes on top.</summary>
    /// <param name="look">Where he looks: left when negative.</param>
    public static void Folk(this Pen pen, float x, float y, float radius, Ramp skin, float look = 0) => pen.At(x, y, head =>
    {
        head.Shape(Circle(0, 0, 40), skin);
        head.Fill(Oval(-13 + look, -2, 5, 7), Ramp.Plum);
        head.Fill(Oval(15 + look, -2, 5, 7), Ramp.Plum);
        head.Ink($"M{-10 + look} 14Q{look} 25 {13 + look} 13", 5);
    }, radius / 40);

    /// <summary>A wide open eye of the cast, with a glint that makes it alive.</summary>
    /// <param name="lookX">Where the pupil stands, from the middle.</param>
    public static void Eye(this Pen pen, float x, float y, float radius, float lookX = 0, float lookY = 0, float pupil = 0.56f, float tall = 1)
    {
        pen.Shape(Oval(x, y, radius, radius * tall), Ramp.White);
        var (px, py, size) = (x + lookX, y + lookY, radius * pupil);
        pen.Fill(Oval(px, py, size, size * 1.12f), Ramp.Plum);
        pen.Fill(Circle(px - size * 0.32f, py - size * 0.42f, size * 0.34f), Ramp.Chalk);
        pen.Fill(Circle(px + size * 0.3f, py + size * 0.42f, size * 0.16f), Ramp.Chalk.Fade(0.8f));
    }
}
