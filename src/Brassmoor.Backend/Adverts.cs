using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>The town advertises itself: in each spot one of its shops says why it is the best.</summary>
static class Adverts
{
    /// <summary>As long as the jingle.</summary>
    const int Seconds = 11;

    /// <summary>The spot that follows another, from a world that the player knows.</summary>
    /// <param name="last">The number of the one before; 0 begins anywhere.</param>
    public static JsonObject Next(int last, int worlds, long nowMs)
    {
        var start = last > 0 ? last : (int)(nowMs / 60_000 % AdvertSpots.All.Length);
        var id = Enumerable.Range(start, AdvertSpots.All.Length).Select(number => number % AdvertSpots.All.Length)
            .First(number => AdvertSpots.All[number].World <= Math.Max(1, worlds));
        var (world, shop, languages) = AdvertSpots.All[id];
        return new()
        {
            ["id"] = id + 1,
            ["network"] = "house",
            ["seconds"] = Seconds,
            ["world"] = world,
            ["shop"] = shop,
            ["title"] = languages[0][0],
            ["text"] = string.Join('\n', languages[0][1..]),
        };
    }

    /// <summary>What they say in other languages, each line on its own.</summary>
    public static IEnumerable<(string English, string[] Others)> Texts =>
        from spot in AdvertSpots.All
        from line in Enumerable.Range(0, spot.Languages[0].Length)
        select (spot.Languages[0][line], spot.Languages[1..].Select(language => language[line]).ToArray());
}
