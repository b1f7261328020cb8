using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>The townspeople of World 2, and what they build with: white walls, round corners, windows that glow.</summary>
static class Robots
{
    public static readonly Ramp Screen = Of(0xE9FBFF, 0x8FF0E4, 0x3FB7C9);

    /// <summary>A head like a tin with a dark visor; its middle is at x, y.</summary>
    public static void Robot(this Pen pen, float x, float y, float radius, Ramp tin, bool antenna = true) => pen.At(x, y, head =>
    {
        if (antenna)
        {
            head.Tube("M0 -40V-56", 4, Steel);
            head.Shape(Circle(0, -64, 10), Tomato);
        }
        head.Shape(Box(-40, -40, 80, 76, 25), tin);
        head.Shape(Box(-30, -22, 60, 40, 16), Slate, Form.Plain);
        head.DotEyes(-13, 13, -5, 6, 8, Screen.Base);
        head.Ink("M-9 8Q0 14 9 8", 5, Screen.Base);
    }, radius / 40);

    /// <summary>A building of the future: narrower above, with a coloured base.</summary>
    public static void Hall(this Pen pen, float height, Ramp wall, Ramp foot)
    {
        pen.Shape(Poly((-250, -height, 80), (250, -height, 80), (288, 0, 24), (-288, 0, 24)), wall, Form.Wall, () =>
        {
            pen.Fill("M-400 -62H400V20H-400Z", foot.Base);
            pen.Fill("M-400 -74H400V-62H-400Z", Plum);
        });
    }
}
