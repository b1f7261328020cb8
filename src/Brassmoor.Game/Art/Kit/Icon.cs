using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Small stickers: whatever their own size, they fill the same square with the same weight of line.</summary>
static class Icon
{
    const float Side = 128;
    const float Rim = 6;
    const float Line = 6.5f;

    /// <summary>What the sticker's edge, its outline and its shadow take of the square.</summary>
    const float Edge = 2 * Rim + Line + 8;

    public static Picture Of(string name, Action<Pen> art) => new(name, Side, Side, canvas =>
    {
        var space = Pen.Measure(art);
        var size = (Side - Edge) / Math.Max(space.Width, space.Height);
        var pen = new Pen(canvas, Line);
        pen.Sticker(icon => icon.At(Side / 2 - 1 - space.MidX * size, Side / 2 - 4 - space.MidY * size, art, size), Rim);
    });
}
