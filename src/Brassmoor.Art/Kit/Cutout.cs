using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>A piece of a larger drawing that moves by itself: as small as it can be, with its place in the whole.</summary>
/// <param name="Centre">Where the picture's middle lies, from the point around which the whole is drawn; y grows upward.</param>
public sealed record Cutout(Picture Picture, Vector2 Centre)
{
    /// <summary>The piece where the drawing has it, around the middle of its parent.</summary>
    /// <param name="size">Against the drawing.</param>
    public Image ToImage(float size = 1) => new(Picture) { Box = Box.Centre(size * Picture.Width, size * Picture.Height, size * Centre.X, size * Centre.Y) };

    /// <param name="rim">The width of its cream edge; 0 for what moves inside a sticker.</param>
    public static Cutout Of(string name, Action<Pen> art, float rim = 0, float line = 10)
    {
        var space = Pen.Measure(art);
        var margin = 0.8f * line + 2 + 2.2f * rim;
        var picture = new Picture(name, space.Width + 2 * margin, space.Height + 2 * margin, canvas =>
            new Pen(canvas, line).At(margin - space.Left, margin - space.Top, rim > 0 ? pen => pen.Sticker(art, rim) : art));
        return new(picture, new(space.MidX, -space.MidY));
    }
}
