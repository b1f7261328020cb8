using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A square piece of a world's country. At the sides of a wide window one sees its reflection.</summary>
public sealed class MapSectionScript : Image
{
    public const float Side = Screen.CanvasWidth;

    MapSectionScript(Picture picture, int index) : base(picture)
    {
        Box = Box.At(default, Side, Side, Side / 2, (index + 0.5f) * Side);
        Children = [new Image(picture) { Position = new(-Side, 0), Scale = new(-1, 1) }, new Image(picture) { Position = new(Side, 0), Scale = new(-1, 1) }];
    }

    /// <summary>All pieces of a world's map, from the bottom.</summary>
    public static IEnumerable<MapSectionScript> All(string bundle)
    {
        for (var i = 0; Pictures.Find(bundle, $"/world/{i}.png") is { } picture; i++) yield return new(picture, i);
    }
}
