using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>The pumps are padded arms. Queues are long and nobody minds.</summary>
static class HugStation
{
    public static void Building(Pen pen)
    {
        pen.At(0, -326, Heart);
        pen.Shape(Box(-236, -246, 472, 250, 20), White, Form.Wall, () => pen.Fill("M-300 -70H300V20H-300Z", Berry.Light));
        pen.Both(half => half.Shape(Box(214, -262, 34, 264, 12), Tomato, Form.Wall));
        pen.Shape(Poly((-306, -320, 34), (306, -320, 34), (290, -242, 22), (-290, -242, 22)), Tomato, Form.Slab, () => pen.Fill("M-400 -292H400V-268H-400Z", Chalk));
        pen.At(0, 0, Hug);
        pen.Robot(-160, -44, 36, Gold);
        pen.Robot(176, -44, 36, Teal);
        pen.Kerb(610);
    }

    public static void Heart(Pen pen)
    {
        pen.Both(half => half.Tube("M80 -84Q140 -70 136 -132", 20, Berry));
        pen.Shape("M0 4C-92 -56 -116 -100 -100 -140C-84 -180 -24 -178 0 -132C24 -178 84 -180 100 -140C116 -100 92 -56 0 4Z", Berry);
        pen.Face(0, -86, 1.5f);
        pen.Gloss("M-72 -126Q-66 -146 -46 -148", 11);
    }

    /// <summary>Ten seconds, regular or extra tight.</summary>
    public static void Hug(Pen pen)
    {
        pen.Shape(Box(-76, -224, 152, 226, 60), Berry);
        pen.Face(0, -176, 1.2f);
        pen.Shape(Box(-42, -66, 84, 70, 26), White);
        pen.Robot(0, -88, 46, White);
        pen.Both(half =>
        {
            half.Tube("M72 -140Q124 -90 64 -52L22 -42", 32, Berry);
            half.Shape(Circle(20, -42, 24), Cream);
        });
    }
}
