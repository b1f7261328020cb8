using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>Small toasters practise jumping. Their teacher is a kettle.</summary>
static class ToasterNursery
{
    public static void Building(Pen pen)
    {
        pen.At(0, -322, Baby);
        pen.Shape(Poly((-262, -276, 50), (262, -276, 50), (286, 0, 22), (-286, 0, 22)), Berry with { Light = White.Base, Base = Berry.Light }, Form.Wall);
        pen.Shape(Box(-236, -216, 472, 170, 50), Cream, Form.Hollow);
        pen.At(-142, -122, child => Toaster(child, Teal), 0.5f, -10);
        pen.At(-28, -62, child => Toaster(child, Gold), 0.5f);
        pen.Ink("M-170 -82v18M-142 -74v18M-112 -82v18", 7, Berry.Base);
        Teacher(pen);
        pen.Shape(Box(-246, -62, 492, 26, 12), Wood, Form.Slab);
        pen.Awning(-290, -312, 580, 62, 10, Berry);
        pen.Kerb(600);
    }

    /// <summary>First word: "ding".</summary>
    public static void Baby(Pen pen)
    {
        pen.Shape(Box(-52, -170, 44, 76, 14), Brass);
        pen.Shape(Box(10, -182, 44, 86, 14), Brass);
        Toaster(pen, Sky);
        pen.Shape(Circle(0, -30, 25), Lemon);
        pen.Shape(Circle(0, -28, 12), Tomato);
    }

    public static void Toaster(Pen pen, Ramp colour)
    {
        pen.Tube("M96 -84H116V-70", 8, Slate);
        pen.Shape(Poly((-92, -128, 44), (92, -128, 44), (98, 2, 22), (-98, 2, 22)), colour);
        pen.Ink("M-52 -112H52", 9);
        pen.Face(0, -60, 1.5f);
        pen.Gloss("M-72 -74V-88");
    }

    static void Teacher(Pen pen) => pen.At(128, -62, kettle =>
    {
        kettle.Tube("M-48 -40Q-80 -56 -74 -94", 15, Brass);
        kettle.Tube("M44 -84Q84 -84 76 -44Q70 -24 46 -24", 8, Slate);
        kettle.Shape(Poly((-38, -110, 24), (38, -110, 24), (56, 0, 18), (-56, 0, 18)), Brass);
        kettle.Shape("M-32 -108Q-26 -130 0 -130Q26 -130 32 -108Z", Tomato);
        kettle.Face(0, -50, 1.1f);
        kettle.Tube("M-24 -62H-4M8 -62H28M-4 -62H8", 3, Slate);
    });
}
