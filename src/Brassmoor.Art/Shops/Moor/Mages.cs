using static Brassmoor.Art.Outline;
using static Brassmoor.Art.Ramp;

namespace Brassmoor.Art;

/// <summary>Once a year the whole cast goes up on the moor and does magic. What they sit on has the better view.</summary>
static class Mages
{
    public const int Motes = 4;

    /// <summary>The middle of the ring in which the motes go round.</summary>
    public const float RingY = -210;

    /// <summary>A mage with his lights: they pass behind him and before him.</summary>
    public static void Enchant(this Pen pen, Action<Pen> mage)
    {
        for (var i = 0; i < Motes; i++)
            pen.Extra($"back mote {i}", 0, RingY, Mote);
        mage(pen);
        for (var i = 0; i < Motes; i++)
            pen.Extra($"mote {i}", 0, RingY, Mote);
    }

    static void Mote(Pen pen)
    {
        pen.Fill(Circle(0, RingY, 40), Lemon.Light.Fade(0.4f));
        pen.Fill(Circle(0, RingY, 28), Lemon.Light.Fade(0.7f));
        pen.Shape(Star(0, RingY, 24, 0.5f), Lemon);
    }

    /// <summary>A pointed hat that has seen things. Its brim is at x, y, and 100 wide to each side.</summary>
    public static void Hat(this Pen pen, float x, float y, Ramp cloth, float size = 1, float angle = 0) => pen.At(x, y, hat =>
    {
        hat.Shape(Poly((-66, -8, 8), (-30, -96, 20), (14, -160, 16), (66, -146, 14), (38, -112, 14), (66, -8, 8)), cloth, Form.Round, () =>
        {
            hat.Fill(Star(4, -70, 18), Lemon.Base);
            hat.Fill(Star(34, -36, 11), Lemon.Base);
            hat.Fill(Star(-34, -42, 9), Lemon.Base);
        });
        hat.Shape(Oval(0, -6, 112, 22), cloth, Form.Slab);
        hat.Shape(Box(-60, -34, 122, 24, 8), Gold, Form.Slab);
    }, size, angle);

    /// <summary>Moss above, nothing below: it floats.</summary>
    public static void Stone(this Pen pen, float width)
    {
        pen.Shape(Poly((-width, -104, 30), (width, -104, 30), (width * 0.62f, -34, 20), (width * 0.16f, 0, 20), (-width * 0.5f, -26, 20)), Slate);
        pen.Shape(Heap((-width - 4, -82), (-width * 0.74f, -118), (-width * 0.3f, -124), (width * 0.2f, -126), (width * 0.7f, -118), (width + 4, -82)), Moss);
    }
}
