/*
 * Draws the recording studio: the cassette on the roof, then the booth with its singer, then the
 * mixing desk and its controls. Whatever may move is drawn as a named part, apart from the still
 * shapes around it. Slider, Needle and Reel are drawn around their own origin, and the caller
 * places them.
 */
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>A recording booth. The red light says "hush" without a word.</summary>
sealed partial class MusicStudio
{
    public static void Building(Pen pen)
    {
        // A second cassette at 0.8 of the size, in the same place as the one on the roof.
        pen.Extra("tape", 0, -322, air => air.At(0, -322, tape => tape.Sticker(Cassette, 9), 0.8f));
        pen.At(0, -322, Cassette);
        Booth(pen);
        Desk(pen);
        // These x values repeat the grooves that Desk draws, and each y lies within a groove's -86
        // to -18. Change both lists together; the desk comes first so that the knobs lie on top.
        foreach (var (i, x, y) in ((int, int, int)[])[(0, -168, -58), (1, -118, -40), (2, -68, -66), (3, -18, -48)])
            pen.Part($"slider {i}", x, y, desk => desk.At(x, y, Slider));
        // The part's point is the needle's foot: Needle starts 4 below its origin, and -42 + 4 =
        // -38.
        pen.Part("left needle", 72, -38, desk => desk.At(72, -42, Needle));
        pen.Part("right needle", 172, -38, desk => desk.At(172, -42, Needle));
    }

    public static void Cassette(Pen pen)
    {
        pen.Outer("cassette", 0, 0, roof =>
        {
            roof.Shape(Box(-112, -146, 224, 148, 22), Orange);
            roof.Shape(Box(-88, -126, 176, 76, 14), Cream, Form.Hollow);
            roof.Ink("M-14 -76Q0 -64 14 -76", 7);
            roof.Shape(Poly(8, (-62, 2), (-48, -34), (48, -34), (62, 2)), Orange, Form.Hollow);
        });
        pen.Part("left reel", -44, -88, tape => tape.At(-44, -88, Reel));
        pen.Part("right reel", 44, -88, tape => tape.At(44, -88, Reel));
    }

    static void Reel(Pen pen)
    {
        pen.Shape(Circle(0, 0, 23), Slate, Form.Plain);
        // The spot is off centre, as a plain disc would show no turning.
        pen.Fill(Circle(6, -5, 9), Chalk);
    }

    public static void Booth(Pen pen)
    {
        pen.Shape(Box(-272, -294, 544, 298, 22), Teal, Form.Wall);
        pen.Shape(Box(-196, -246, 392, 138, 26), Glass, Form.Hollow);
        // The singer's point, y = -112, is the lower edge of this opening: -240 + 128.
        pen.Window(-190, -240, 380, 128, booth => booth.Part("singer", -30, -112, Singer));
        pen.Tube("M92 -112V-164", 7, Slate);
        pen.Shape(Oval(92, -182, 22, 28), Steel);
        pen.Gleam(-170, -150, 50, 12);
        pen.Part("lamp", 236, -236, wall => wall.Shape(Circle(236, -236, 22), Tomato));
        pen.Shape(Poly(14, (-294, -284), (-278, -326), (278, -326), (294, -284)), Slate, Form.Slab);
    }

    static void Singer(Pen pen)
    {
        pen.Folk(-30, -158, 44, Skin, 5);
        // The headphones are centred on the head's x, -30, and have to move with it.
        pen.Tube("M-72 -150Q-76 -212 -30 -212Q16 -212 12 -150", 8, Tomato);
        pen.Shape(Box(-88, -170, 28, 46, 12), Tomato);
        pen.Shape(Box(0, -170, 28, 46, 12), Tomato);
    }

    public static void Desk(Pen pen)
    {
        pen.Shape(Poly(16, (-250, -112), (250, -112), (290, 4), (-290, 4)), Slate);
        foreach (var x in (int[])[-168, -118, -68, -18])
            pen.Ink($"M{x} -86V-18", 8, Plum);
        // Each meter reaches 44 to either side, so 72 and 172 give 28 to 116 and 128 to 216, with
        // a gap of 12.
        foreach (var x in (int[])[72, 172])
            pen.Shape($"M{x - 44} -26V-44A44 42 0 0 1 {x + 44} -44V-26Z", Cream);
    }

    public static void Slider(Pen pen) => pen.Shape(Box(-18, -11, 36, 22, 8), Gold, Form.Slab);

    public static void Needle(Pen pen) => pen.Ink("M0 4L22 -30", 7, Tomato.Base);
}
