using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>What the old town threw away comes out as cheerful cubes.</summary>
static class RecyclingCenter
{
    public static void Building(Pen pen)
    {
        pen.At(-14, -346, Funnel);
        Press(pen);
        pen.At(-6, -84, cube => Cube(cube, Gold));
        pen.At(88, -84, cube => Cube(cube, Berry));
        pen.Robot(180, -124, 40, Gold);
        Belt(pen);
        pen.Kerb(600);
    }

    public static void Funnel(Pen pen)
    {
        pen.At(74, -74, wheel => wheel.Wheel(0, 0, 56), 0.86f);
        pen.At(-18, -66, Ducks.Duck, 0.84f, -8);
        pen.Shape(Poly(12, (-146, -40), (146, -40), (86, 60), (-86, 60)), Gold, Form.Round, () =>
        {
            for (var x = -160; x < 260; x += 120) pen.Fill($"M{x} -60l60 0l-60 130h-60z", Plum.Fade(0.85f));
        });
        pen.Shape(Box(-160, -56, 320, 32, 14), Steel, Form.Slab);
    }

    public static void Press(Pen pen)
    {
        pen.Tube("M200 -250V-340", 34, Steel);
        pen.Shape(Puffs((168, -356), (160, -394), (196, -418), (234, -398), (230, -358)), White);
        pen.Shape(Poly((-258, -292, 60), (258, -292, 60), (290, 0, 24), (-290, 0, 24)), Teal);
        pen.Shape(Box(-224, -234, 448, 152, 34), Slate, Form.Hollow);
        pen.Shape(Box(-204, -238, 132, 88, 12), Steel);
        pen.Ink("M-176 -222V-168M-138 -222V-168M-100 -222V-168", 7, Steel.Shade);
    }

    public static void Cube(Pen pen, Ramp colour)
    {
        pen.Shape(Box(-40, -78, 80, 78, 12), colour);
        pen.Face(0, -40, 0.92f);
    }

    public static void Belt(Pen pen)
    {
        pen.Shape(Box(-246, -92, 492, 42, 20), Slate, Form.Slab);
        for (var x = -212; x < 240; x += 53) pen.Shape(Circle(x, -71, 11), Steel);
    }
}
