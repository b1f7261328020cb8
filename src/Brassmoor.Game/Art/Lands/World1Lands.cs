/*
 * Holds the scenery of the first world as a table with one entry, whose drawing steps are
 * callbacks that take a land. Building the table draws nothing; a caller picks Horizon, one of the
 * Gaps or Square and runs it on the land being painted. The callbacks keep no state, so they can
 * run again on another land.
 */
namespace Brassmoor.Game;

/// <summary>World 1: a warm town on a summer morning, and what lies around it.</summary>
static class World1Lands
{
    public static readonly Land[] All =
    [
        new("green", 3, new())
        {
            Horizon = land =>
            {
                land.House(60, 40, 0.75f);
                land.House(230, 24, 0.66f, 1);
                land.House(420, 50, 0.75f);
                land.ClockTower(760, 40, 0.95f);
                land.House(880, 40, 0.8f, 2);
                land.House(1390, 30, 0.8f);
                land.Tree(560, 40, 0.7f);
                land.Tree(1010, 36, 0.7f);
            },
            Gaps =
            [
                land =>
                {
                    land.Tree(70, 10);
                    land.Tree(640, -60, 0.8f);
                    land.Bush(520, 60);
                    land.Flowers(2, 9, 110, 40);
                },
                land =>
                {
                    land.Pine(70, -40);
                    land.House(185, -50);
                    land.StreetLamp(490, 0);
                    land.House(600, 0, 1.05f, 2);
                    land.Tree(670, 20, 1.1f);
                    land.Fence(30, 40, 4, 0.9f);
                },
            ],
            Square = land =>
            {
                land.Tree(50, -250, 1.15f);
                land.Pine(530, -260);
                land.House(650, -200, 1.2f, 1);
                land.Tree(10, 20);
                land.Bush(110, 60, 1.2f);
                land.Bush(660, 0, 1.3f);
                land.Flowers(7, 12, 540, -100, 110, 60);
                // The ends share their x with the two lamps below, 190 and 590, and hang 152 above
                // each lamp's y (-342 against -190, -332 against -180). Move lamps and bunting
                // together.
                land.Bunting(190, -342, 590, -332, 12);
                land.StreetLamp(190, -190, 1.15f);
                land.StreetLamp(590, -180, 1.15f);
                land.Sheep(650, 80, 1.15f, flip: true);
            },
        },
    ];
}
