using System.Drawing;

namespace Brassmoor.Engine;

/// <summary>Where a window stands on the desktop, in the desktop's own units.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height)
{
    const int SmallestWidth = 270, SmallestHeight = 480, Largest = 16384;

    /// <summary>The share of the free height that a new window takes, so that its title and a rim of the desktop stay in sight.</summary>
    const float Comfortable = 0.92f;

    /// <summary>
    /// The place itself when a player can still take hold of a window there; else, and for a first start, as high as the first
    /// display comfortably allows.
    /// </summary>
    /// <param name="displays">The free part of each display; the main one comes first.</param>
    public static WindowPlace Choose(WindowPlace? last, IReadOnlyList<Rectangle> displays)
    {
        if (last is { Width: >= SmallestWidth and <= Largest, Height: >= SmallestHeight and <= Largest }
            && displays.Any(free => free.Contains(last.X + last.Width / 2, last.Y)))
            return last;
        var main = displays[0];
        var height = Math.Max(SmallestHeight, (int)(main.Height * Comfortable));
        var width = Math.Min(main.Width, height * 9 / 16);
        return new(main.X + (main.Width - width) / 2, main.Bottom - height, width, height);
    }
}
