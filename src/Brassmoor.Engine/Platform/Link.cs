using static SDL.SDL3;

namespace Brassmoor.Engine;

/// <summary>What opens in the player's browser or mail program.</summary>
static class Link
{
    /// <summary>Opens a web page ("https:") or a new mail ("mailto:"). False for anything else, and where nothing can open it.</summary>
    public static bool Open(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var link)
        && link.Scheme is "https" or "http" or "mailto"
        && SDL_OpenURL(link.AbsoluteUri);
}
