using Brassmoor.Engine;
using SkiaSharp;
using static Brassmoor.Game.Ramp;

namespace Brassmoor.Game;

/// <summary>The first thing that anybody sees: dawn over the town, and the three who will change it.</summary>
static class Splash
{
    const float Width = 1440;

    /// <summary>High enough for the tallest window; the lower edge is what counts.</summary>
    const float Height = 3120;

    /// <summary>How far the people may stand beyond the sides: a wide window shows them whole.</summary>
    const float Beside = 200;

    public static readonly Picture Land = new("sprites/splash", Width, Height, canvas =>
    {
        using var sky = SKShader.CreateLinearGradient(new(0, 560), new(0, 2150), [Opaque(0x7FCDE6), Opaque(0xFFEFD0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = sky };
        canvas.ClipRect(new(0, 0, Width, Height));
        canvas.DrawPaint(paint);
        canvas.Translate(0, Height - 2560);
        Town(new(canvas, line: 0));
    })
    { HasNeighbours = true };

    /// <summary>They stand on its lower edge, with the shops behind them.</summary>
    public static readonly Picture People = new("sprites/splash_people", Width + (2 * Beside), 1500, canvas =>
    {
        canvas.Translate(Beside, 1500 - 2560);
        Gather(new(canvas, line: 11));
    });

    static void Town(Pen pen)
    {
        pen.Rays(720, 1180, 2300, 14, Chalk.Fade(0.34f), 6);
        var land = new Backdrop(pen, Palettes.Green);
        foreach (var (x, y, width) in ((int, int, int)[])[(140, 1000, 330), (1330, 900, 300), (1180, 130, 260), (210, 160, 240), (700, -240, 280)])
            land.Cloud(x, y, width, width * 0.5f);
        Hill(pen, 1330, 0);
        land.ClockTower(700, 1420, 1.3f);
        land.House(560, 1420, 1.2f);
        land.House(880, 1420, 1.2f, 1);
        Hill(pen, 1520, 0.4f);
        land.Tree(60, 1600, 1.4f);
        land.Tree(1390, 1590, 1.4f);
        Hill(pen, 1680, 1);
    }

    static void Gather(Pen pen)
    {
        pen.At(290, 1570, shop => shop.Sticker(TacoTruck.Building, 13), 0.84f);
        pen.At(1150, 1560, shop => shop.Sticker(ConcertVenue.Building, 13), 0.84f);
        using (pen.Within($"M0 0H{Width}V2700H0Z"))
            Hill(pen, 1680, 1);
        pen.At(-98, 1614, viz => viz.Sticker(Viz.Calm, 15), 0.9f);
        pen.At(820, 1610, boss => boss.Sticker(Vavudozod.Bored, 15), 0.9f);
        pen.At(330, 1726, robot => robot.Sticker(Vaza.Figure, 15), 0.98f);
    }

    static void Hill(Pen pen, float y, float nearness)
    {
        var ridge = Outline.Curve((-80, y + 30), (300, y - 40), (720, y), (1100, y - 50), (1520, y + 20));
        pen.Fill(ridge.FilledTo(2700), Palettes.Green.Ground(nearness));
    }
}
