using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>Real clouds, folded, boxed and labelled.</summary>
static class CloudStorage
{
    public static void Building(Pen pen)
    {
        pen.At(0, -330, Locked);
        Cupboard(pen);
        Drawer(pen, -146, -168, open: true);
        Drawer(pen, 0, -168, open: false);
        Drawer(pen, 146, -168, open: false);
        Drawer(pen, -146, -72, open: false);
        Drawer(pen, 0, -72, open: false);
        pen.Shape(Box(96, -60, 106, 66, 20), Sky, Form.Wall);
        pen.Robot(150, -92, 44, White);
        pen.Kerb(600);
    }

    public static void Locked(Pen pen)
    {
        Cloud(pen, White);
        pen.At(0, -38, Signs.Lock, 1.15f);
    }

    public static void Cloud(Pen pen, Ramp colour) =>
        pen.Shape("M-86 4A52 52 0 0 1 -92 -92A66 66 0 0 1 14 -142A58 58 0 0 1 100 -88A48 48 0 0 1 92 4Z", colour);

    public static void Cupboard(Pen pen)
    {
        pen.Shape(Box(-262, -296, 524, 300, 34), White, Form.Wall);
        pen.Shape(Box(-284, -322, 568, 50, 24), Sky, Form.Slab);
    }

    static void Drawer(Pen pen, float x, float y, bool open) => pen.At(x, y, drawer =>
    {
        if (open)
        {
            drawer.At(0, 0, cloud => Cloud(cloud, White), 0.62f);
            drawer.Face(4, -32, 0.9f);
        }
        drawer.Shape(Box(-64, open ? -8 : -76, 128, open ? 66 : 80, 14), open ? Robots.Screen : Sky);
        drawer.Shape(Box(-24, open ? 14 : -52, 48, 26, 8), Cream, Form.Plain);
    });
}
