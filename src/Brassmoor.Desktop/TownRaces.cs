using Brassmoor.Model;

namespace Brassmoor.Desktop;

/// <summary>The people of the town, who race through the areas like the player.</summary>
public static class TownRaces
{
    /// <summary>
    /// Everybody who was noted stands for ten. One did as well as he can. The others took their time, up to so many times as long: there
    /// are those who have only their first run, with the weeks in which they were elsewhere.
    /// </summary>
    const int Runners = 10, Slowest = 15;

    static readonly AreaTimes[] areas =
        JsonReader.ParseIfSound(ContentFolder.Shipped.Text("areas", "/field.json"), EventsJson.Default.AreaFieldConfiguration)?.areas ?? [];

    /// <summary>Their best times in milliseconds.</summary>
    public static long[] Times(int area) =>
    [
        .. from known in areas
           where known.id == area
           from minutes in known.minutes
           from runner in Enumerable.Range(0, Runners)
           select (long)(minutes * Constants.MillisecondsPerMinute * Math.Pow(Slowest, runner / (Runners - 1.0))),
    ];
}
