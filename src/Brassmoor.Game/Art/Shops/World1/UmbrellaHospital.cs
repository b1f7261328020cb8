/*
 * Draws the umbrella ward from back to front: the big umbrella, the wall, the window with its
 * patient, the door with the nurse, and the roof. Umbrella doubles as the shop's icon. Bed is
 * drawn straight into the building's coordinates, so it fits just this window.
 */
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>A small ward in which umbrellas lie in bed and drip.</summary>
static class UmbrellaHospital
{
    public static void Building(Pen pen)
    {
        // Drawn first, so that wall and roof hide the crook of its handle.
        pen.At(6, -296, Umbrella, 1.12f, 6);
        pen.Shape(Box(-268, -270, 536, 274, 22), Sky, Form.Wall);
        pen.Shape(Box(-236, -214, 294, 150, 22), Cream, Form.Hollow);
        Bed(pen);
        pen.Shape("M96 4V-140A62 62 0 0 1 220 -140V4Z", Dusk, Form.Hollow);
        pen.Shape(Box(116, -54, 84, 66, 20), White, Form.Wall);
        pen.Folk(158, -86, 40, Tan, -4);
        pen.Shape("M122 -106Q128 -140 158 -140Q190 -140 196 -106Z", White);
        // The cross is 25 wide and high, in arms of 8, 9 and 8, centred on about (158, -121).
        pen.Fill("M154 -134h9v8h8v9h-8v8h-9v-8h-8v-9h8z", Tomato.Base);
        // The sill, from -74 down, covers the window's lower edge at -64 and the blanket's hem at
        // -70, so it must follow Bed.
        pen.Shape(Box(-254, -74, 330, 30, 12), White, Form.Slab);
        pen.Shape(Poly(18, (-296, -262), (-276, -312), (276, -312), (296, -262)), White, Form.Slab);
        pen.Kerb(590);
    }

    public static void Umbrella(Pen pen)
    {
        pen.Tube("M0 -120V20Q0 46 -26 40", 11, Wood);
        pen.Shape("M-150 -66Q-134 -186 0 -192Q110 -188 138 -116L172 -96Q150 -84 112 -86Q80 -96 62 -70Q30 -96 0 -68Q-34 -96 -66 -68Q-104 -92 -150 -66Z", Tomato);
        // The white panel repeats the top and the lower points of the red canopy, (-66, -68), (0,
        // -68) and (62, -70). Reshape both together.
        pen.Shape("M-66 -68Q-62 -160 0 -192Q60 -160 62 -70Q30 -96 0 -68Q-34 -96 -66 -68Z", White);
        pen.Ink("M138 -116L186 -140", 9);
        pen.Shape(Circle(0, -200, 11), Gold);
        pen.At(104, -126, DentDoctor.Plaster, 0.62f, 34);
    }

    /// <summary>Plenty of fluids, said the doctor.</summary>
    static void Bed(Pen pen)
    {
        pen.Shape(Box(-222, -128, 92, 50, 22), White);
        pen.Shape(Poly((-190, -106, 14), (-160, -176, 14), (-20, -152, 40), (-20, -88, 40), (-150, -84, 14)), Gold);
        pen.Ink("M-176 -140L-150 -92", 7, Gold.Shade);
        pen.Face(-100, -128, 1.1f);
        // The blanket starts at x = -70, right of the face's middle, and hides the patient's far
        // end.
        pen.Shape("M-70 -70V-138Q-20 -158 40 -142V-70Z", Berry, Form.Plain, () => pen.Fill("M-90 -116H60V-96H-90Z", Berry.Light));
        pen.Ink("M-206 -176v18M-34 -186v18M8 -184v14", 8, Sky.Base);
    }
}
