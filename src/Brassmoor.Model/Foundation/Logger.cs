using System.Collections.Concurrent;

namespace Brassmoor.Model;

/// <summary>Where functions that belong to no game report what should not be.</summary>
public static class Logger
{
    static readonly ConcurrentQueue<(string Text, string? Details)> common = new();
    static readonly AsyncLocal<ConcurrentQueue<(string Text, string? Details)>?> own = new();

    /// <summary>What was reported and not yet taken; a running game sends it on with its own reports.</summary>
    public static ConcurrentQueue<(string Text, string? Details)> Reports => own.Value ?? common;

    /// <summary>Whoever plays several games side by side keeps what follows here apart from the others.</summary>
    public static void Separate() => own.Value = new();

    public static void Report(string text, string? details = null) => Reports.Enqueue((text, details));
}
