namespace Brassmoor.Game;

/// <summary>The boss's house and what he calls a garden: the last four zones of World 1.</summary>
static class ManorLands
{
    public static readonly Land[] All =
    [
        new("lawn", 3, Palettes.Manor)
        {
            Horizon = ManorHouse,
            Gaps = [Garden, HedgeRow],
            Square = land =>
            {
                land.Topiary(60, -190, Backdrop.Cut.Cone, 1.2f);
                land.Topiary(620, -160, Backdrop.Cut.Moustache, 1.5f);
                land.Pool(90, -90, 110, 34, Ramp.Opaque(0x8FCBDD), Ramp.Opaque(0xB3DFE8));
                land.Topiary(60, 50, Backdrop.Cut.Ball, 1.1f);
                land.Flowers(3, 14, 540, 20, 130, 40);
            },
        },
        new("court", 4, Palettes.Court)
        {
            Horizon = ManorHouse,
            Gaps = [HedgeRow, Garden],
            Square = land =>
            {
                land.Column(60, -120);
                land.Column(660, -120);
                land.Bunting(60, -380, 660, -380, 14, 30);
                land.Topiary(180, -180, Backdrop.Cut.Ball);
                land.Topiary(560, -180, Backdrop.Cut.Ball);
                land.Crates(90, 60);
            },
        },
        new("mirrors", 5, Palettes.Mirrors)
        {
            Indoors = true,
            Horizon = land =>
            {
                for (var x = 90; x < 1440; x += 180) land.Mirror(x, 0, 1.1f);
                for (var x = 180; x < 1440; x += 360) land.Painting(x, -300, 0.9f);
            },
            Gaps =
            [
                land =>
                {
                    land.Mirror(90, 20);
                    land.Mirror(640, -20, 1.1f);
                },
                land =>
                {
                    land.PottedPlant(90, 10, 1.1f);
                    land.Mirror(600, 20, 1.1f);
                },
            ],
            Square = land =>
            {
                land.Mirror(70, -150, 1.3f);
                land.Mirror(640, -150, 1.3f);
                land.PottedPlant(70, 60, 1.2f);
                land.PottedPlant(660, 60, 1.2f);
            },
        },
        new("throne", 6, Palettes.Throne)
        {
            Indoors = true,
            Horizon = land =>
            {
                foreach (var x in (int[])[180, 440, 1000, 1260]) land.TallWindow(x, -40, 1.1f);
                land.Drapes(720, 0, 460, 420);
                land.Throne(720, 10, 1.05f);
                land.Column(310, 10, 1.1f);
                land.Column(1130, 10, 1.1f);
            },
            Gaps =
            [
                land =>
                {
                    land.Column(70, 30, 0.7f);
                    land.PottedPlant(640, 10);
                },
                land =>
                {
                    land.PottedPlant(90, 0);
                    land.Column(650, 40, 0.7f);
                },
            ],
            Square = land =>
            {
                land.Column(60, -120, 1.1f);
                land.Column(660, -120, 1.1f);
                land.Painting(210, -190, 1.2f);
                land.Painting(510, -190, 1.2f);
                land.PottedPlant(60, 70, 1.2f);
                land.PottedPlant(660, 70, 1.2f);
            },
        },
    ];

    static void ManorHouse(Backdrop land)
    {
        foreach (var x in (int[])[420, 560, 880, 1020]) land.House(x, 30, 1.3f, 0);
        land.ClockTower(720, 40, 1.25f, 0);
        foreach (var x in (int[])[120, 260, 1180, 1320]) land.Topiary(x, 40, Backdrop.Cut.Cone, 0.9f);
    }

    static void Garden(Backdrop land)
    {
        land.Topiary(80, 10, Backdrop.Cut.Ball);
        land.Topiary(620, -20, Backdrop.Cut.Moustache);
        land.Flowers(5, 12, 150, 50, 100, 30);
    }

    static void HedgeRow(Backdrop land)
    {
        land.Topiary(70, -10, Backdrop.Cut.Cone);
        land.Topiary(160, 20, Backdrop.Cut.Cone, 0.9f);
        land.Topiary(590, 10, Backdrop.Cut.Ball, 0.9f);
        land.Topiary(670, 30, Backdrop.Cut.Ball);
    }
}
