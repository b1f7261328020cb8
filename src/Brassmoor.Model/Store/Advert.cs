namespace Brassmoor.Model;

/// <summary>A spot as the server sends it: a shop of the town that praises itself, or somebody else's picture.</summary>
public sealed class Advert
{
    /// <summary>Nobody is kept longer, or let go sooner.</summary>
    const int Shortest = 5, Longest = 30;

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

    public string[] Lines => text?.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) ?? [];

    /// <summary>Where a tap leads, if anywhere. Only a web page, and only over a safe line.</summary>
    public Uri? Link => Uri.TryCreate(link, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps ? uri : null;
}
