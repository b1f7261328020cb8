using System.Drawing;

namespace Brassmoor.Engine;

/// <summary>Where a window stands on the desktop, in the desktop's own units. A maximised one goes back there.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximised = false)
{
    const int SmallestWidth = 270, SmallestHeight = 480, Largest = 16384;

    /// <summary>The share of the free height that a new window takes, so that its title and a rim of the desktop stay in sight.</summary>
    const float Comfortable = 0.92f;

    /// <summary>
    /// The place itself when all of it can be seen; else the nearest one on its display, and no larger than comfortable. For a first start,
    /// and when its display is gone, as high as the first one comfortably allows.
    /// </summary>
    /// <param name="displays">The free part of each display; the main one comes first.</param>
    public static WindowPlace Choose(WindowPlace? last, IReadOnlyList<Rectangle> displays)
    {
        if (last is { Width: >= SmallestWidth and <= Largest, Height: >= SmallestHeight and <= Largest }
            && displays.MaxBy(last.SeenOn) is var display && last.SeenOn(display) > 0)
            return last.FitInto(display);
        var main = displays[0];
        var height = Math.Max(SmallestHeight, (int)(main.Height * Comfortable));
        var width = Math.Min(main.Width, height * 9 / 16);
        return new(main.X + (main.Width - width) / 2, main.Bottom - height, width, height);
    }

    Rectangle Area => new(X, Y, Width, Height);

    long SeenOn(Rectangle display)
    {
        var seen = Rectangle.Intersect(display, Area);
        return (long)seen.Width * seen.Height;
    }

    WindowPlace FitInto(Rectangle display)
    {
        if (display.Contains(Area))
            return this;
        var highest = (int)(display.Height * Comfortable);
        var (width, height) = (Math.Min(Width, display.Width), Math.Min(Height, highest));
        return this with
        {
            X = Math.Clamp(X, display.Left, display.Right - width),
            Y = Math.Clamp(Y, display.Bottom - highest, display.Bottom - height),
            Width = width,
            Height = height,
        };
    }
}
