using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The backgrounds of all zones.</summary>
static class LandPictures
{
    public static IEnumerable<Picture> All() =>
        World1Lands.All.Concat(ManorLands.All).SelectMany(land => land.Tiles("world1")).Concat(World2Lands.All.SelectMany(land => land.Tiles("world2")));
}
