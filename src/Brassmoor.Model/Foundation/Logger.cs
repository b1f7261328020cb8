using System.Collections.Concurrent;

namespace Brassmoor.Model;

public enum LogLevel { None = 0, ErrorsOnly = 1, ErrorsAndWarningsOnly = 2, Default = 10, Verbose = 100 }

/// <summary>The developers' log, and where functions that belong to no game report what should not be.</summary>
public static class Logger
{
    static readonly ConcurrentQueue<(string Text, string? Details)> common = new();
    static readonly AsyncLocal<ConcurrentQueue<(string Text, string? Details)>?> own = new();

    /// <summary>What was reported and not yet taken; a running game sends it on with its own reports.</summary>
    public static ConcurrentQueue<(string Text, string? Details)> Reports => own.Value ?? common;

    /// <summary>Whoever plays several games side by side keeps what follows here apart from the others.</summary>
    public static void Separate() => own.Value = new();

    /// <summary>Lines above this level are not written.</summary>
    public static LogLevel Level = LogLevel.None;

    /// <summary>The frame and the seconds since the start, for the lines of the main thread.</summary>
    public static (int Frame, double Seconds) Now;

    public static void Report(string text, string? details = null) => Reports.Enqueue((text, details));

    public static void Log(string text, LogLevel level = LogLevel.None)
    {
        if (level <= Level)
            Console.Error.WriteLine("vantrell " + AddPrefix(text));
    }

    public static string AddPrefix(string text) => Environment.CurrentManagedThreadId == 1
        ? FormattableString.Invariant($"{Now.Frame}@{Now.Seconds:F1}: {text}")
        : $"(tid {Environment.CurrentManagedThreadId}): {text}";
}
