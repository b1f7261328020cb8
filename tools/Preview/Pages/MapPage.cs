namespace Brassmoor.Preview;

/// <summary>A world's map with a dot on each stage, as after forty stages.</summary>
sealed class MapPage : Page
{
    public MapPage(string world, MapPlaces places)
    {
        var map = new Node { Box = Box.Row(places.Height) };
        for (var tile = 0; Pictures.Find(world, $"/world/{tile}.png") is { } ground; tile++)
            map.Add(new Image(ground) { Box = Box.At(default, 1440, 1440, 720, tile * 1440 + 720) });
        for (var i = 0; i < places.Stages.Count; i++)
        {
            var state = i < 40 ? "beat" : i == 40 ? "current" : "locked";
            var dot = Pictures.Find("world1", $"/stageDots/stage_dot_{state}.png")!;
            map.Add(new Image(dot)
            {
                Box = Box.At(default, dot.Width, dot.Height, places.Stages[i].X, places.Stages[i].Y),
                Children = [new Label(Type.Button) { Plain = $"{i + 1}", Box = Box.Centre(180, 100) }],
            });
        }
        Children = [new ScrollView(map) { Share = default }];
    }
}
