using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>A recording booth. The red light says "hush" without a word.</summary>
static class MusicStudio
{
    public static void Building(Pen pen)
    {
        pen.At(0, -322, Cassette);
        Booth(pen);
        Desk(pen);
        foreach (var (x, y) in ((int, int)[])[(-168, -58), (-118, -40), (-68, -66), (-18, -48)]) pen.At(x, y, Slider);
        pen.At(72, -42, needle => Needle(needle));
        pen.At(172, -42, needle => Needle(needle));
    }

    public static void Cassette(Pen pen)
    {
        pen.Shape(Box(-112, -146, 224, 148, 22), Orange);
        pen.Shape(Box(-88, -126, 176, 76, 14), Cream, Form.Hollow);
        pen.Both(half =>
        {
            half.Shape(Circle(44, -88, 23), Slate);
            half.Fill(Circle(44, -88, 8), Chalk);
        });
        pen.Ink("M-14 -76Q0 -64 14 -76", 7);
        pen.Shape(Poly(8, (-62, 2), (-48, -34), (48, -34), (62, 2)), Orange, Form.Hollow);
    }

    public static void Booth(Pen pen)
    {
        pen.Shape(Box(-272, -294, 544, 298, 22), Teal, Form.Wall);
        pen.Shape(Box(-196, -246, 392, 138, 26), Glass, Form.Hollow);
        pen.Folk(-30, -158, 44, Skin, 5);
        pen.Tube("M-72 -150Q-76 -212 -30 -212Q16 -212 12 -150", 8, Tomato);
        pen.Shape(Box(-88, -170, 28, 46, 12), Tomato);
        pen.Shape(Box(0, -170, 28, 46, 12), Tomato);
        pen.Tube("M92 -112V-164", 7, Slate);
        pen.Shape(Oval(92, -182, 22, 28), Steel);
        pen.Gleam(-170, -150, 50, 12);
        pen.Shape(Circle(236, -236, 22), Tomato);
        pen.Shape(Poly(14, (-294, -284), (-278, -326), (278, -326), (294, -284)), Slate, Form.Slab);
    }

    public static void Desk(Pen pen)
    {
        pen.Shape(Poly(16, (-250, -112), (250, -112), (290, 4), (-290, 4)), Slate);
        foreach (var x in (int[])[-168, -118, -68, -18]) pen.Ink($"M{x} -86V-18", 8, Plum);
        foreach (var x in (int[])[72, 172]) pen.Shape($"M{x - 44} -26V-44A44 42 0 0 1 {x + 44} -44V-26Z", Cream);
    }

    public static void Slider(Pen pen) => pen.Shape(Box(-18, -11, 36, 22, 8), Gold, Form.Slab);

    public static void Needle(Pen pen) => pen.Ink("M0 4L22 -30", 7, Tomato.Base);
}
