namespace Brassmoor.Preview;

sealed class BadgesPage : Page
{
    public BadgesPage()
    {
        Children = [new Flat { Tint = Colour.Hex(0xB6D894) }, new Tile { Box = Box.UpperLeft(-30, 360, 1500, 220) }];
        var places = new[]
        {
            (Ramp.Grape, SpriteManager.television, "1"), (Ramp.Tomato, SpriteManager.speed, "9"), (Ramp.Orange, SpriteManager.coins, "24"),
            (Ramp.Teal, SpriteManager.energy, "!"), (Ramp.Sky, SpriteManager.map, "100"),
        };
        for (var i = 0; i < places.Length; i++)
        {
            var (ramp, icon, number) = places[i];
            Add(new RoundFace(ramp, icon)
            {
                Box = Box.UpperLeft(66 + 282 * i, 240, 180, 180), Children = [new Badge { Number = number, Box = Box.At(new(0.9f, 0.9f), 70, 70) }],
            });
        }
    }
}
