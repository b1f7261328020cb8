/*
 * Draws the laundry from back to front: clothes line, wall, two machines, board, basket and roof
 * edge. Machine draws a common casing and calls back for what its round door shows, Drum for the
 * first and Searcher for the second. Both draw in the machine's own coordinates, so they move
 * along with its x. Sock is at once the icon, the washing on the line and the sock that is found.
 */
using static Brassmoor.Game.Outline;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>A wall of washing machines, and a board that counts the socks that never came back.</summary>
sealed partial class SockLaundry
{
    public static void Building(Pen pen)
    {
        ClothesLine(pen);
        pen.Shape(Box(-274, -286, 548, 288, 22), Teal, Form.Wall);
        Machine(pen, -184, Drum);
        Machine(pen, -22, Searcher);
        Board(pen);
        Basket(pen);
        pen.Shape(Box(-298, -310, 596, 50, 20), White, Form.Slab);
        pen.Kerb(600);
        // Its x, -22, is that of the second machine, so the found sock appears at the searcher's
        // door.
        pen.Extra("found", -22, -120, air => air.At(-22, -120, sock => sock.Sticker(Sock, 9), 0.56f));
    }

    public static void Sock(Pen pen)
    {
        pen.Shape("M-50 -148H34V-30Q36 -12 64 -2Q112 12 108 46Q102 82 48 78Q-20 72 -46 30Q-54 16 -50 -20Z", White, Form.Round, () =>
        {
            // The stripes run past the leg, which is 84 wide, and are cut to the sock's outline.
            pen.Fill("M-80 -112H80v34H-80ZM-80 -46H80v34H-80Z", Tomato.Base);
            pen.Fill("M-70 10L-8 30L-20 90H-90ZM70 -20Q50 30 76 90H140V-20Z", Tomato.Base);
        });
        pen.Shape(Box(-62, -162, 108, 36, 12), Tomato, Form.Slab);
    }

    static void ClothesLine(Pen pen)
    {
        // One post is drawn at 230 and mirrored to -230, where the line's two ends are.
        pen.Both(half => half.Tube("M230 -300V-452", 18, Wood));
        pen.Tube("M-230 -444Q0 -426 230 -444", 5, Cream);
        pen.Outer("sock", 0, -440, line =>
        {
            line.At(-20, -346, Sock, angle: 5);
            line.Both(half => half.At(-30, -444, peg => peg.Shape(Box(-9, -24, 18, 44, 6), Gold, Form.Wall)));
        });
    }

    static void Machine(Pen pen, float x, Action<Pen> inside) => pen.At(x, 0, machine =>
    {
        machine.Shape(Box(-72, -230, 144, 220, 18), White, Form.Wall);
        machine.Shape(Box(-52, -214, 50, 22, 9), Slate, Form.Plain);
        machine.Shape(Circle(26, -203, 12), Gold);
        machine.Shape(Circle(52, -203, 12), Tomato);
        machine.Shape(Circle(0, -106, 60), Steel);
        // This comes last, to lie over the steel ring of radius 60. The contents keep to a radius
        // of 44 around (0, -106), which leaves a rim of 16.
        inside(machine);
    });

    static void Drum(Pen pen)
    {
        // The part's point is the drum's centre, so it can turn on the spot. The gleam below stays
        // outside the part and keeps still.
        pen.Part("wash", 0, -106, drum => drum.Shape(Circle(0, -106, 44), Sky, Form.Plain, () =>
        {
            drum.Fill(Oval(-20, -90, 22, 15), Berry.Base);
            drum.Fill(Oval(16, -80, 19, 14), Lemon.Base);
            drum.Fill(Oval(20, -126, 17, 12), Tomato.Base);
            drum.Fill(Circle(-14, -126, 11), Chalk);
            drum.Fill(Circle(0, -110, 7), Chalk);
        }));
        pen.Gleam(-26, -112, 22, 9);
    }

    /// <summary>It must be in there somewhere.</summary>
    static void Searcher(Pen pen)
    {
        pen.Shape(Circle(0, -106, 44), Dusk, Form.Hollow);
        pen.Part("left leg", -10, -96, leg =>
        {
            leg.Tube("M-12 -96L-38 -168", 30, Grape);
            leg.At(-42, -184, Foot, flip: true);
        });
        pen.Part("right leg", 12, -96, leg =>
        {
            leg.Tube("M14 -96L44 -168", 30, Grape);
            // The bare foot is nearly the outline of Foot, unflipped and moved by (46, -188).
            leg.Shape(Blob((30, -176), (32, -202), (60, -222), (82, -216), (78, -196), (62, -176)), Tan);
        });
        // The seat is drawn after the legs to cover their upper ends at y = -96.
        pen.Part("seat", 0, -76, seat => seat.Shape(Oval(0, -94, 36, 30), Grape));
    }

    /// <summary>In its only sock.</summary>
    static void Foot(Pen pen) => pen.Shape(Blob((-16, 12), (-14, -18), (14, -38), (36, -32), (32, -12), (16, 12)), White, Form.Plain, () =>
        pen.Fill("M-30 -10L40 4V-8L-30 -22ZM16 -50V0H60V-50Z", Tomato.Base));

    static void Board(Pen pen)
    {
        pen.Shape(Box(80, -238, 168, 118, 14), Wood);
        pen.Shape(Box(94, -224, 140, 90, 10), Slate, Form.Hollow);
        for (var row = 0; row < 2; row++)
        {
            var y = -206 + row * 38;
            // Four strokes and a slash make five, and two more make seven. The first row gets one
            // extra, whose -206 is that row's y, so the board counts 8 + 7 = 15.
            pen.Ink($"M112 {y}v22M125 {y}v22M138 {y}v22M151 {y}v22M104 {y + 18}L160 {y + 4}M180 {y}v22M193 {y}v22" + (row == 0 ? "M206 -206v22" : ""), 5,
                Chalk);
        }
    }

    static void Basket(Pen pen)
    {
        // The heap reaches down to -44 but the basket's rim is at -74, so the basket, drawn
        // afterwards, hides the lowest 30.
        pen.Part("laundry", 164, -50, heap =>
        {
            foreach (var (x, colour) in ((int, Ramp)[])[(122, Berry), (164, Lemon), (204, Sky)])
                heap.Shape(Box(x - 20, -104, 42, 60, 18), colour);
        });
        pen.Shape(Poly(14, (86, -74), (242, -74), (226, 0), (102, 0)), Wood);
        pen.Ink("M100 -50H230M108 -26H222", 6, Wood.Shade);
    }
}
