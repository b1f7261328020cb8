namespace Brassmoor.Preview;

sealed class TilesPage : Page
{
    public TilesPage() => Children =
    [
        new Flat { Tint = Colour.Hex(0xB6D894) },
        new Tile { Box = Box.UpperLeft(44, 60, 652, 228) },
        new Tile(radius: 54) { Box = Box.UpperLeft(760, 60, 552, 128) },
        new Tile(Ramp.White) { Box = Box.UpperLeft(760, 230, 300, 120) },
        new RowTile(Ground.Open) { Box = Box.UpperLeft(44, 400, 1352, 346) },
        new RowTile(Ground.Done) { Box = Box.UpperLeft(44, 770, 1352, 206) },
        new RowTile(Ground.Achievement) { Box = Box.UpperLeft(44, 1000, 1352, 206) },
        new RowTile(Ground.Locked) { Box = Box.UpperLeft(44, 1230, 660, 206) },
        new RowTile(Ground.Chosen) { Box = Box.UpperLeft(730, 1230, 660, 206) },
        new DialogCard { Box = Box.UpperLeft(120, 1560, 1200, 800) },
    ];
}
