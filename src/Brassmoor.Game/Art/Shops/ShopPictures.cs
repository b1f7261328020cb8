using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Which drawing is which shop, and the pictures made of it: building, icon, glow and locked form.</summary>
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
        AnchorMin = new(-3 / 74f, -4 / 74f), AnchorMax = new(77 / 74f, 76 / 74f), Pivot = new(0.5f, 1 - (Ground / Side)),
    };

    /// <summary>A part of that picture, from the middle of the building's ground; y counts down.</summary>
    public static Box Place(float x, float y, float width, float height)
    {
        var corner = new Vector2(0.5f + (x / Side), 1 - ((Ground + y + height) / Side));
        return new() { AnchorMin = corner, AnchorMax = corner + (new Vector2(width, height) / Side), Pivot = new(0.5f) };
    }

    /// <summary>A locked shop is shown at a quarter of its lightness: this ramp then turns into the plum of a summer night.</summary>
    static readonly Ramp Locked = Ramp.Of(0xFFB4FF, 0xD47CE4, 0xB060C4);

    /// <summary>A shop's building, and the ware on its roof, which is also its icon.</summary>
    static readonly (string World, int Id, Action<Pen> Building, Action<Pen> Ware)[] shops =
    [
        ("tutorialworld", 0, DarkScience.Building, DarkScience.Flask),
        ("tutorialworld", 1, RobotMachine.Building, RobotMachine.HalfRobot),
        ("world1", 0, TacoTruck.Building, TacoTruck.Taco),
        ("world1", 1, DentDoctor.Building, DentDoctor.Spanner),
        ("world1", 2, CuckooClocks.Building, CuckooClocks.Cuckoo),
        ("world1", 3, UmbrellaHospital.Building, UmbrellaHospital.Umbrella),
        ("world1", 4, PancakeTower.Building, PancakeTower.Pancakes),
        ("world1", 5, CarWash.Building, Ducks.Duck),
        ("world1", 6, SockLaundry.Building, SockLaundry.Sock),
        ("world1", 7, DustPatrol.Building, DustPatrol.Duster),
        ("world1", 8, GasStation.Building, GasStation.Petrol),
        ("world1", 9, ConcertVenue.Building, pen => pen.At(0, 0, ConcertVenue.Guitar, angle: 42)),
        ("world1", 10, BalloonTaxi.Building, BalloonTaxi.Balloon),
        ("world1", 11, PoodleParlour.Building, PoodleParlour.Poodle),
        ("world1", 12, ParcelPost.Building, ParcelPost.Parcel),
        ("world1", 13, MusicStudio.Building, MusicStudio.Cassette),
        ("world1", 14, CheeseObservatory.Building, CheeseObservatory.Moon),
        ("world2", 101, BatteryRecharge.Building, BatteryRecharge.Battery),
        ("world2", 102, RecordStore.Building, RecordStore.Record),
        ("world2", 103, RecyclingCenter.Building, RecyclingCenter.Funnel),
        ("world2", 104, FusionCores.Building, FusionCores.Planet),
        ("world2", 105, RustSpa.Building, RustSpa.FootBath),
        ("world2", 106, TacoMuseum.Building, TacoMuseum.Exhibit),
        ("world2", 107, SaucerShine.Building, SaucerShine.Saucer),
        ("world2", 108, ToasterNursery.Building, ToasterNursery.Baby),
        ("world2", 109, CloudStorage.Building, CloudStorage.Locked),
        ("world2", 110, JokeInstitute.Building, JokeInstitute.Specimen),
        ("world2", 111, HugStation.Building, HugStation.Heart),
    ];

    /// <summary>Every building by its world and number, such as "world1/4".</summary>
    public static IEnumerable<(string Name, Action<Pen> Art)> Buildings => shops.Select(shop => ($"{shop.World}/{shop.Id}", shop.Building));

    public static IEnumerable<Picture> All() => shops.SelectMany(shop =>
    {
        var name = $"{shop.World}/shops/{shop.Id}";
        return new[]
        {
            Standing(name + "_bounce", pen => pen.Sticker(shop.Building)),
            Standing(name + "_locked", pen => pen.Shadows(shop.Building, Locked)),
            Standing(name + "_glow", pen => pen.Halo(shop.Building)),
        }.Concat(Icon.Of(name + "_icon", shop.Ware));
    });

    static Picture Standing(string name, Action<Pen> art) => new(name, Side, Side, canvas => new Pen(canvas).At(Side / 2, Ground, art));
}
