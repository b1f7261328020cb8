using SkiaSharp;

namespace Brassmoor.Art;

public static class Colours
{
    /// <summary>The same colour, partly transparent: 1 is as it was.</summary>
    public static SKColor Fade(this SKColor colour, float opacity) => colour.WithAlpha((byte)(colour.Alpha * opacity + 0.5f));

    /// <summary>A colour on the way to another: 0 is this one, 1 the other.</summary>
    public static SKColor Mix(this SKColor from, SKColor to, float share)
    {
        return new(Between(from.Red, to.Red), Between(from.Green, to.Green), Between(from.Blue, to.Blue), Between(from.Alpha, to.Alpha));

        byte Between(byte a, byte b) => (byte)(a + (b - a) * share + 0.5f);
    }
}
