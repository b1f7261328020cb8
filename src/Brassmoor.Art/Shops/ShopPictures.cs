using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>What is made of a shop's drawing: building, icon, glow and locked form.</summary>
static class ShopPictures
{
    /// <summary>
    /// The side of a building's picture. Of these 800 parts the shop's box takes 740: the picture overhangs it by 30 at the sides,
    /// 20 above and 40 below.
    /// </summary>
    public const float Side = 800;

    /// <summary>Where the building stands. The shop's card hides what lies lower.</summary>
    public const float Ground = 612;

    /// <summary>How a building's picture lies in the shop's box. Its pivot is on the ground.</summary>
    public static readonly Box Overhanging = new()
    {
        AnchorMin = new(-3 / 74f, -4 / 74f),
        AnchorMax = new(77 / 74f, 76 / 74f),
        Pivot = new(0.5f, 1 - (Ground / Side)),
    };

    /// <summary>A part of that picture, from the middle of the building's ground; y counts down.</summary>
    public static Box Place(float x, float y, float width, float height)
    {
        var corner = new Vector2(0.5f + (x / Side), 1 - ((Ground + y + height) / Side));
        return new() { AnchorMin = corner, AnchorMax = corner + (new Vector2(width, height) / Side), Pivot = new(0.5f) };
    }

    /// <summary>A locked shop is shown at a quarter of its lightness: this ramp then turns into the plum of a summer night.</summary>
    static readonly Ramp Locked = Ramp.Of(0xFFB4FF, 0xD47CE4, 0xB060C4);

    public static IEnumerable<Picture> All() => TownShops.All.SelectMany(entry =>
    {
        var ((bundle, id), shop) = entry;
        var name = $"{bundle}/shops/{id}";
        return new[]
        {
            Standing(name + "_bounce", pen => pen.Sticker(shop.Building)),
            Standing(name + "_locked", pen => pen.Shadows(shop.Building, Locked)),
            Standing(name + "_glow", pen => pen.Halo(shop.Building)),
        }.Concat(Icon.Of(name + "_icon", shop.Ware));
    });

    static Picture Standing(string name, Action<Pen> art) => new(name, Side, Side, canvas => new Pen(canvas).At(Side / 2, Ground, art));
}
