using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>What the old town threw away comes out as cheerful cubes.</summary>
sealed partial class RecyclingCenter
{
    public static void Building(Pen pen)
    {
        pen.Outer("wheel", 50, -420, roof => roof.At(50, -420, wheel => wheel.Wheel(0, 0, 48)));
        pen.Outer("duck", -32, -370, roof => roof.At(-32, -412, Ducks.Duck, 0.84f, -8));
        pen.At(-14, -346, Bowl);
        Press(pen);
        pen.Part("new cube", -138, -84, belt => belt.At(-138, -84, cube => Cube(cube, Teal)));
        pen.Part("cube", -36, -84, belt => belt.At(-36, -84, cube => Cube(cube, Gold)));
        pen.Part("old cube", 64, -84, belt => belt.At(64, -84, cube => Cube(cube, Berry)));
        pen.Part("robot", 176, -84, belt => belt.TallTin(176, -124, 40, Gold));
        pen.Window(-220, -234, 440, 160, hall => hall.Part("press", -138, -238, Stamp));
        Belt(pen);
        pen.Extra("steam", 200, -400, air => air.Shape(Puffs((168, -392), (160, -424), (196, -446), (234, -428), (230, -390)), White));
        pen.Kerb(600);
    }

    public static void Funnel(Pen pen)
    {
        pen.At(64, -74, wheel => wheel.Wheel(0, 0, 48));
        pen.At(-18, -66, Ducks.Duck, 0.84f, -8);
        Bowl(pen);
    }

    static void Bowl(Pen pen)
    {
        pen.Shape(Poly(12, (-146, -40), (146, -40), (86, 60), (-86, 60)), Gold, Form.Round, () =>
        {
            for (var x = -160; x < 260; x += 120)
                pen.Fill($"M{x} -60l60 0l-60 130h-60z", Plum.Fade(0.85f));
        });
        pen.Shape(Box(-160, -56, 320, 32, 14), Steel, Form.Slab);
    }

    public static void Press(Pen pen)
    {
        pen.Tube("M200 -250V-340", 34, Steel);
        pen.Shape(Puffs((168, -356), (160, -394), (196, -418), (234, -398), (230, -358)), White);
        pen.Shape(Poly((-258, -292, 60), (258, -292, 60), (290, 0, 24), (-290, 0, 24)), Teal);
        pen.Shape(Box(-224, -234, 448, 152, 34), Slate, Form.Hollow);
    }

    static void Stamp(Pen pen)
    {
        pen.Shape(Box(-158, -330, 40, 130, 8), Steel, Form.Wall);
        pen.Shape(Box(-200, -226, 124, 44, 12), Steel, Form.Slab);
    }

    public static void Cube(Pen pen, Ramp colour)
    {
        pen.Shape(Box(-40, -78, 80, 78, 12), colour);
        pen.Face(0, -40, 0.92f);
    }

    public static void Belt(Pen pen)
    {
        pen.Shape(Box(-246, -92, 492, 42, 20), Slate, Form.Slab);
        for (var x = -212; x < 240; x += 53)
            pen.Shape(Circle(x, -71, 11), Steel);
    }
}
