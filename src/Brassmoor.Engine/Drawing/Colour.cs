using System.Numerics;
using SkiaSharp;

namespace Brassmoor.Engine;

/// <summary>Colours are vectors of red, green, blue and alpha, each from 0 to 1.</summary>
public static class Colour
{
    public static readonly Vector4 White = Vector4.One;

    /// <summary>A colour as designs write it: 0xRRGGBB.</summary>
    public static Vector4 Hex(int rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>The same colour with another alpha.</summary>
    public static Vector4 Fade(this Vector4 colour, float alpha) => colour with { W = alpha };

    public static SKColorF ToSkia(this Vector4 colour) => new(colour.X, colour.Y, colour.Z, colour.W);
}
