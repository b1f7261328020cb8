using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A square piece of a world's country.</summary>
public sealed class MapSectionScript : Panorama
{
    public const float Side = Screen.CanvasWidth;

    MapSectionScript(Picture picture, int index) : base(picture) => Box = Box.At(default, Side, Side, Side / 2, (index + 0.5f) * Side);

    /// <summary>All pieces of a world's map, from the bottom.</summary>
    public static IEnumerable<MapSectionScript> All(string bundle)
    {
        for (var i = 0; Pictures.Find(bundle, $"/world/{i}.png") is { } picture; i++) yield return new(picture, i);
    }
}
