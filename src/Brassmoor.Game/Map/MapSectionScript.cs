using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A square piece of a world's country. At the sides of a wide window one sees its reflection.</summary>
public sealed class MapSectionScript : Image
{
    const float Side = Screen.CanvasWidth;

    readonly float lower;
    bool isAskedFor;

    MapSectionScript(Picture picture, int index) : base(picture)
    {
        lower = index * Side;
        Box = Box.UpperLeft(0, 0, Side, Side) with { AnchorMin = default, AnchorMax = default, Pivot = default, Position = new(0, lower) };
        Children = [new Image(picture) { Position = new(-Side, 0), Scale = new(-1, 1) }, new Image(picture) { Position = new(Side, 0), Scale = new(-1, 1) }];
    }

    /// <summary>All pieces of a world's map, from the bottom.</summary>
    public static IEnumerable<MapSectionScript> All(string bundle)
    {
        for (var i = 0; Pictures.Find(bundle, $"/world/{i}.png") is { } picture; i++) yield return new(picture, i);
    }

    /// <summary>Is there only while it can be seen. Its picture is asked for when the view comes near.</summary>
    public void Show(float bottom, float top)
    {
        var isSeen = lower < top && lower + Side > bottom;
        if (isSeen != IsActive) IsActive = isSeen;
        var isNear = lower < top + (2 * Side) && lower + Side > bottom - (2 * Side);
        if (isNear && !isAskedFor) Screen!.Prepare(this);
        isAskedFor = isNear;
    }
}
