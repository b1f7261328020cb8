namespace Brassmoor.Backend;

/// <summary>A live event that the server can hold again and again.</summary>
/// <param name="Id">Tells it from the others, for ever.</param>
/// <param name="Code">Names its files.</param>
/// <param name="RunMinutes">How long a run takes; 0: as long as the event.</param>
/// <param name="Version">Of its files; another one has them downloaded anew.</param>
/// <param name="PictureVersion">The same for its pictures.</param>
public sealed record LiveEvent(int Id, string Code, int RunMinutes, string Version, string PictureVersion)
{
    /// <summary>Who takes part beside the players that this server knows.</summary>
    public IReadOnlyList<Contestant> Field { get; init; } = [];
}

/// <summary>An event at its time. The id tells both, so it can be found long after it is over.</summary>
public sealed record EventDate(LiveEvent Event, int Id, DateTimeOffset Start, DateTimeOffset End);

/// <summary>The live events in turn, one after the other without a gap, worked out from the clock alone.</summary>
public sealed class EventCalendar(TimeSpan length, params IReadOnlyList<LiveEvent> events)
{
    const int DatesPerEvent = 1_000_000;

    /// <summary>Half a week: the second half has the weekend.</summary>
    public static readonly TimeSpan HalfAWeek = TimeSpan.FromHours(84);

    static readonly DateTimeOffset firstMonday = new(2024, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The one that runs, and the one that comes next.</summary>
    public IEnumerable<EventDate> Around(DateTimeOffset now)
    {
        var current = (int)Math.Max(0, (now - firstMonday) / length); // a machine may think that it is years ago
        return events.Count == 0 ? [] : [At(current), At(current + 1)];
    }

    /// <summary>The event with this id; null when there never was one.</summary>
    public EventDate? Find(int id) =>
        events.FirstOrDefault(known => known.Id == id / DatesPerEvent) is { } found && id > 0 ? Dated(found, id % DatesPerEvent) : null;

    EventDate At(int number) => Dated(events[number % events.Count], number);

    EventDate Dated(LiveEvent what, int number) =>
        new(what, (what.Id * DatesPerEvent) + number, firstMonday + (number * length), firstMonday + ((number + 1) * length));
}
