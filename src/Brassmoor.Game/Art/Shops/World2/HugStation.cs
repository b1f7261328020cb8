using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>The pumps are padded arms. Queues are long and nobody minds.</summary>
sealed partial class HugStation
{
    public static void Building(Pen pen)
    {
        pen.Outer("heart", 0, -326, roof => roof.At(0, -326, Heart));
        pen.Shape(Box(-236, -246, 472, 250, 20), White, Form.Wall, () => pen.Fill("M-300 -70H300V20H-300Z", Berry.Light));
        pen.Both(half => half.Shape(Box(214, -262, 34, 264, 12), Tomato, Form.Wall));
        pen.Shape(Poly((-306, -320, 34), (306, -320, 34), (290, -242, 22), (-290, -242, 22)), Tomato, Form.Slab,
            () => pen.Fill("M-400 -292H400V-268H-400Z", Chalk));
        pen.Kerb(610);
        pen.Part("pump", 0, 0, yard =>
        {
            yard.Shape(Box(-76, -224, 152, 226, 60), Berry);
            yard.Face(0, -176, 1.2f);
        });
        pen.Part("hugged", 0, 0, Hugged);
        pen.Part("right arm", 72, -140, Arm);
        pen.Part("left arm", -72, -140, yard => yard.At(0, 0, Arm, flip: true));
        pen.Part("next", -160, -8, yard => yard.TallTin(-160, -44, 36, Gold));
        pen.Part("happy", 176, -8, yard => yard.OneEyed(176, -44, 38, Teal));
        foreach (var (name, x) in ((string, int)[])[("love", -60), ("more love", 70)])
            pen.Extra(name, x, -210, air => air.At(x, -210, Love));
    }

    static void Love(Pen pen) => pen.Shape("M0 22C-26 4 -32 -10 -27 -21C-22 -32 -6 -31 0 -18C6 -31 22 -32 27 -21C32 -10 26 4 0 22Z", Tomato);

    public static void Heart(Pen pen)
    {
        pen.Both(half => half.Tube("M80 -84Q140 -70 136 -132", 20, Berry));
        pen.Shape("M0 4C-92 -56 -116 -100 -100 -140C-84 -180 -24 -178 0 -132C24 -178 84 -180 100 -140C116 -100 92 -56 0 4Z", Berry);
        pen.Face(0, -86, 1.5f);
        pen.Gloss("M-72 -126Q-66 -146 -46 -148", 11);
    }

    /// <summary>Ten seconds, regular or extra tight.</summary>
    static void Hugged(Pen pen)
    {
        pen.Shape(Box(-42, -66, 84, 70, 26), White);
        pen.Robot(0, -88, 46, White);
    }

    static void Arm(Pen pen)
    {
        pen.Tube("M72 -140Q124 -90 64 -52L22 -42", 32, Berry);
        pen.Shape(Circle(20, -42, 24), Cream);
    }
}
