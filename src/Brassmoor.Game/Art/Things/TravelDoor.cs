using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>
/// The door before a chapter that is still closed: 1352 wide, 1000 high, around (0, 0). Thirteen parts lie on each other,
/// here from the back to the front, and slide away to the sides.
/// </summary>
static class TravelDoorArt
{
    public static readonly (string Name, Action<Pen> Art)[] Parts =
    [
        ("imageDoorLeft", pen => Door(pen, -1)),
        ("imageDoorRight", pen => Door(pen, 1)),
        ("imageCoverLeft", pen => Cover(pen, -1)),
        ("imageCoverRight", pen => Cover(pen, 1)),
        ("imageArrowLeft1", pen => Arrow(pen, -250, 300, flip: false)),
        ("imageArrowLeft2", pen => Arrow(pen, -420, 300, flip: false)),
        ("imageArrowRight1", pen => Arrow(pen, 330, 300, flip: true)),
        ("imageTubeLeft", pen => pen.Tube("M-690 -240H-330V-60", 44, Teal)),
        ("imageTubeLeftTip", pen => pen.Shape(Box(-374, -72, 88, 56, 16), Brass, Form.Slab)),
        ("imageTubeRightTop", pen => pen.Tube("M690 -280H400V-120H250", 44, Tomato)),
        ("imageTubeRightBottom", pen => pen.Tube("M690 130H470V10H260", 44, Gold)),
        ("imageCog", Cog),
        ("imageLock", pen => pen.At(0, 0, Signs.Lock, 3)),
    ];

    static void Door(Pen pen, int side)
    {
        pen.Shape(Box(side < 0 ? -676 : 0, -500, 676, 1000, 40), Slate);
        for (var y = -420; y <= 420; y += 120)
            pen.Shape(Circle(side * 620, y, 18), Steel);
        pen.Ink($"M{side * 120} -440H{side * 560}M{side * 120} 440H{side * 560}", 14, Slate.Shade);
    }

    static void Cover(Pen pen, int side) => pen.At(0, 0, cover =>
        cover.Shape("M0 -260H90A260 260 0 0 1 90 260H0Z", Brass), flip: side < 0);

    static void Arrow(Pen pen, float x, float y, bool flip) => pen.At(x, y, arrow =>
        arrow.Shape(Poly(10, (-70, -60), (0, -60), (70, 0), (0, 60), (-70, 60), (-10, 0)), Lemon), flip: flip);

    static void Cog(Pen pen)
    {
        pen.Shape(Outline.Cog(0, 0, 210, 12), Gold);
        pen.Shape(Circle(0, 0, 130), Brass, Form.Hollow);
    }
}
