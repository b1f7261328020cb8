/*
 * Draws the taco truck in three layers: the taco on its roof, the truck itself, and the hatch with
 * the cook. Each layer overlaps the one before, so Building's order matters. Taco is also the
 * shop's icon, and Truck can be drawn alone, without hatch or taco.
 */
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>A red truck with a hatch. The cook is proud of every single taco.</summary>
static class TacoTruck
{
    public static void Building(Pen pen)
    {
        // The taco's x is the middle of the steel mount that Truck draws, -118 + 104 / 2 = -66;
        // move them together.
        pen.At(-66, -376, Taco, angle: -7);
        Truck(pen);
        Hatch(pen);
    }

    public static void Taco(Pen pen)
    {
        pen.Shape("M-138 0A138 128 0 0 1 138 0Z", Orange, Form.Plain);
        pen.Shape(Heap((-128, -6), (-126, -56), (-92, -102), (-44, -132), (8, -142), (60, -130), (104, -96), (130, -50), (128, -6)), Leaf);
        foreach (var (x, y) in ((int, int)[])[(-84, -104), (-16, -136), (58, -124), (108, -76)]) pen.Shape(Circle(x, y, 23), Tomato);
        // The front shell follows the filling, to hide its lower part and leave the top showing.
        pen.Shape("M-150 26Q-158 -104 -14 -112Q132 -112 144 26Q148 44 128 44H-134Q-152 44 -150 26Z", Gold);
        pen.Ink("M-94 -14l12 5M-48 -66l12 5M8 -20l12 5M62 -58l12 5M88 2l12 5M-36 12l12 5", 9, Gold.Shade);
    }

    public static void Truck(Pen pen)
    {
        pen.Shape(Box(-118, -356, 104, 34, 8), Steel, Form.Slab);
        var body = Poly((-284, -334, 46), (122, -338, 40), (130, -268, 12), (214, -264, 44), (262, -172, 20), (292, -146, 30), (292, -56, 22), (-288, -56, 26));
        pen.Shape(body, Tomato, Form.Round, () =>
        {
            // Both bands run past the body, which cuts them off. The second covers the lowest 10
            // of the first as its shaded edge.
            pen.Fill("M-400 -126H400V-88H-400Z", Rim);
            pen.Fill("M-400 -98H400V-88H-400Z", Cream.Shade);
        });
        pen.Shape(Poly((148, -240, 14), (200, -238, 18), (238, -164, 14), (148, -164, 12)), Glass, Form.Hollow);
        pen.Gleam(166, -180, 34);
        pen.Ink("M130 -266V-62M152 -138h22", 8);
        pen.Shape(Oval(276, -112, 18, 22), Lemon);
        pen.Shape(Box(-304, -72, 610, 30, 14), Steel, Form.Slab);
        pen.Wheel(-172, -46, 50);
        pen.Wheel(184, -46, 50);
    }

    static void Hatch(Pen pen)
    {
        pen.Shape(Box(-236, -286, 312, 148, 18), Of(0xF9B45A, 0xE9873D, 0x8A3B4E), Form.Hollow);
        pen.Shape(Box(-144, -172, 96, 40, 16), White, Form.Wall);
        pen.Folk(-96, -200, 40, Tan, look: 4);
        pen.Toque(-96, -226);
        pen.Ink("M20 -196v-24M34 -196v-32", 7, Leaf.Shade);
        pen.Shape(Poly(8, (0, -146), (8, -192), (48, -192), (56, -146)), Berry);
        // The counter hides the opening's lower edge at -138 and the cook's cut-off chest. It
        // shares its left edge, -258, and its width, 356, with the awning.
        pen.Shape(Box(-258, -152, 356, 30, 12), Wood, Form.Slab);
        pen.Awning(-258, -312, 356, 62, 8, Gold);
    }
}
