using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>How far somebody came in an event: more achievements win, then more levels of all shops, then who was there earlier.</summary>
public readonly record struct EventResult(int Achievements, int Levels, long ReachedAfterMs) : IComparable<EventResult>
{
    /// <summary>The better one is the greater one.</summary>
    public int CompareTo(EventResult other) =>
        Achievements != other.Achievements ? Achievements.CompareTo(other.Achievements)
        : Levels != other.Levels ? Levels.CompareTo(other.Levels)
        : other.ReachedAfterMs.CompareTo(ReachedAfterMs);

    /// <summary>What a player's record tells. A new run begins with nothing, and still his best one counts.</summary>
    internal static EventResult Of(JsonObject record) => new(
        record["fwd"].At("ach").Entries().Count(),
        (int)Math.Clamp(Math.Max(record["fwd"].At("hlur").Whole() ?? 0, record["rd"].At("hlur").Whole() ?? 0), 0, int.MaxValue),
        record["fwd"].At("lp").Whole() ?? 0);
}

/// <summary>Somebody who takes part in an event without a game of his own: he began at some time, and came further from then on.</summary>
/// <param name="BeginsAfterMs">Counted from the start of the event.</param>
/// <param name="Steps">His results in their order; each is reached so long after he began.</param>
public sealed record Contestant(long BeginsAfterMs, IReadOnlyList<EventResult> Steps)
{
    /// <summary>Where he stands so long after the event's start; null: he is not there yet.</summary>
    public EventResult? At(long ms)
    {
        EventResult? last = null;
        foreach (var step in Steps)
            if (BeginsAfterMs + step.ReachedAfterMs <= ms)
                last = step;
        return last;
    }
}
