using SkiaSharp;

namespace Brassmoor.Game;

public static class Colours
{
    /// <summary>The same colour, partly transparent: 1 is as it was.</summary>
    public static SKColor Fade(this SKColor colour, float opacity) => colour.WithAlpha((byte)(colour.Alpha * opacity + 0.5f));
}
