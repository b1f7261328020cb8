namespace Brassmoor.Model;

/// <summary>A spot as the server sends it: a shop of the town that praises itself, or somebody else's picture.</summary>
public sealed class Advert
{
    /// <summary>Nobody is kept longer, or let go sooner.</summary>
    const int Shortest = 5, Longest = 30;

    /// <summary>There is room for so many lines, and for so many letters in each.</summary>
    public const int MaxLines = 3;
    const int MaxLetters = 120;

    public int id;
    public string? network;
    public int seconds;
    public int world, shop; // who praises itself
    public string? title;
    public string? text; // one line after the other
    public byte[]? picture; // a PNG in place of the shop
    public string? link; // opened only by a tap

    public int Seconds => Math.Clamp(seconds, Shortest, Longest);

    public string Network => network ?? "unknown";

    public string Title => Shorten(title ?? "");

    public string[] Lines =>
        [.. (text ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Take(MaxLines).Select(Shorten)];

    /// <summary>Where a tap leads, if anywhere. Only a web page, and only over a safe line.</summary>
    public Uri? Link => Uri.TryCreate(link, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps ? uri : null;

    static string Shorten(string line) => line.Length > MaxLetters ? line[..MaxLetters] : line;
}
