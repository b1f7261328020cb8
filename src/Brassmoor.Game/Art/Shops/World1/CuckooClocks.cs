/*
 * Draws the clock shop from back to front: spring and bird, wall, dials, door, roof, and last the
 * pinecones that hang before it. Cuckoo is drawn around its own origin, so it serves both on the
 * roof and as the shop's icon.
 */
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>Every clock here shows another time. The cuckoo checks his watch.</summary>
static class CuckooClocks
{
    public static void Building(Pen pen)
    {
        // Both ends of the spring are hidden: the lower, at -330, behind the roof's peak at -346,
        // the upper, at -402, under the bird, whose belly reaches down to about -390.
        pen.Tube("M-10 -330Q30 -350 0 -368T10 -402", 12, Steel);
        pen.At(4, -430, Cuckoo, 0.92f);
        pen.Shape(Poly(14, (-236, -216), (0, -310), (236, -216), (236, 4), (-236, 4)), Wood, Form.Wall, () =>
        {
            for (var x = -190; x < 230; x += 64) pen.Ink($"M{x} -320V20", 6, Wood.Shade);
        });
        Dial(pen, -160, -148, 46, "M0 -24V0L16 8");
        Dial(pen, 160, -150, 46, "M-20 -8L0 0L4 -26");
        Dial(pen, 162, -52, 36, "M0 20V0H14");
        pen.Shape("M-72 4V-118A72 72 0 0 1 72 -118V4Z", Moss);
        pen.Shape(Circle(0, -112, 42), White);
        pen.Ink("M0 -138V-112L-18 -100", 8);
        pen.Shape(Circle(46, -40, 10), Gold);
        pen.Shape(Poly(18, (-300, -216), (-190, -310), (0, -346), (190, -310), (300, -216), (282, -186), (0, -290), (-282, -186)), Moss, Form.Slab);
        Pinecone(pen, -222);
        Pinecone(pen, 226);
        pen.Kerb(560);
    }

    public static void Cuckoo(Pen pen)
    {
        pen.Shape(Blob((-70, 0), (-60, -52), (0, -66), (64, -40), (112, -58), (104, -16), (56, 34), (-20, 44)), Sky);
        pen.Shape(Circle(-40, -72, 46), Sky);
        pen.Shape(Poly(6, (-80, -92), (-138, -84), (-82, -56)), Gold);
        pen.Fill(Oval(-54, -82, 8, 10), Plum);
        pen.Ink("M-74 -106L-46 -112", 8);
        pen.Shape("M-14 -18Q40 -34 66 -6Q40 30 -2 18Z", Sky);
        pen.Tube("M0 -20L-6 20", 10, Tomato);
        pen.Shape(Circle(-4, 0, 18), White);
        pen.Ink("M-4 -9V0L3 4", 5);
    }

    static void Dial(Pen pen, float x, float y, float radius, string hands)
    {
        pen.Shape(Circle(x, y, radius), Gold);
        pen.Shape(Circle(x, y, radius * 0.72f), White, Form.Hollow);
        // Hands are written for a dial of radius 46 and shrink with it: at radius 36 a hand of 20
        // becomes about 16. Keep them within 33, the radius of the white face.
        pen.At(x, y, dial => dial.Ink(hands, 7), radius / 46);
    }

    static void Pinecone(Pen pen, float x)
    {
        pen.Ink($"M{x} -190V-110", 6, Gold.Shade);
        // The cone's top, at -118, covers the end of its string at -110.
        pen.Shape(Oval(x, -86, 20, 32), Wood);
    }
}
