using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>The television with the free boosts, in parts: two reels turn side by side behind its glass, 190 wide and 230 high each.</summary>
static class AdViewer
{
    public static void Frame(Pen pen)
    {
        pen.Both(half =>
        {
            half.Tube("M24 -190L120 -290", 8, Steel);
            half.Shape(Circle(126, -298, 26), Gold);
            half.Tube("M150 210L180 256", 18, Slate);
        });
        pen.Shape(Box(-310, -200, 620, 420, 90).Without(Box(-216, -130, 400, 270, 60)), Grape);
        pen.Shape(Circle(248, -60, 36), Lemon);
        pen.Shape(Circle(248, 40, 36), Lemon);
        pen.Ink("M226 120H270", 14);
    }

    public static void ScreenOn(Pen pen)
    {
        pen.Shape(Box(-226, -140, 420, 290, 60), Cream, Form.Hollow);
        pen.Ink("M-16 -130V140", 12, Cream.Shade);
    }

    /// <summary>Asleep.</summary>
    public static void ScreenOff(Pen pen)
    {
        pen.Shape(Box(-226, -140, 420, 290, 60), Slate, Form.Hollow);
        pen.Ink("M-100 -10Q-76 14 -52 -10M24 -10Q48 14 72 -10M-34 62Q-16 72 4 62", 14, Slate.Light);
        pen.Gloss("M-180 10L-140 -70", 16);
    }
}
