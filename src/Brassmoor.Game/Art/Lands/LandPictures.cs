using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The backgrounds of all zones.</summary>
static class LandPictures
{
    public static IEnumerable<Picture> All() =>
        [
            .. World1Lands.All.Concat(ManorLands.All).SelectMany(land => land.Tiles("world1").Concat(land.Sides("world1"))),
            .. World2Lands.All.SelectMany(land => land.Tiles("world2").Concat(land.Sides("world2"))),
        ];
}
