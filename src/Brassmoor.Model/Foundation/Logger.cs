using System.Collections.Concurrent;

namespace Brassmoor.Model;

/// <summary>Where functions that belong to no game report what should not be.</summary>
public static class Logger
{
    /// <summary>What was reported and not yet taken; a running game sends it on with its own reports.</summary>
    public static readonly ConcurrentQueue<(string Text, string? Details)> Reports = new();

    public static void Report(string text, string? details = null) => Reports.Enqueue((text, details));
}
