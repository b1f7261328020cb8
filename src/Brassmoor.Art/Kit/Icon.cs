using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>
/// A small sticker, drawn for two sizes: for a button or a line of text, and for the place of honour in a dialog,
/// where the same outlines would be too heavy.
/// </summary>
readonly record struct Icon(float Side, float Line, float Rim)
{
    static readonly Icon small = new(128, 6.5f, 6);
    static readonly Icon large = new(384, 11, 12);

    /// <summary>What the sticker's edge, its outline and its shadow take of the square.</summary>
    float Edge => 3.2f * Rim + 1.6f * Line;

    /// <summary>Whatever their own size, these fill the same square.</summary>
    public static Picture[] Of(string name, Action<Pen> art) => [small.Fitted(name, art), large.Fitted(name + Pictures.LargeEnding, art)];

    /// <summary>These keep their proportions beside others of their family, in which only the finery grows from tier to tier.</summary>
    public static Picture[] Grown(string name, Action<Pen> art) => [small.Natural(name, art), large.Natural(name + Pictures.LargeEnding, art)];

    Picture Fitted(string name, Action<Pen> art)
    {
        var (icon, side) = (this, Side);
        return new(name, side, side, canvas =>
        {
            var space = Pen.Measure(art);
            var size = (side - icon.Edge) / Math.Max(space.Width, space.Height);
            new Pen(canvas, icon.Line).Sticker(pen =>
                pen.At(side / 2 - icon.Rim * 0.2f - space.MidX * size, side / 2 - icon.Rim * 0.55f - space.MidY * size, art, size), icon.Rim);
        });
    }

    Picture Natural(string name, Action<Pen> art)
    {
        var (icon, size, edge) = (this, Side / 128, 0.8f * Line + Rim);
        var space = Pen.Measure(art);
        return new(name, space.Width * size + Edge, space.Height * size + Edge, canvas =>
            new Pen(canvas, icon.Line).Sticker(pen => pen.At(edge - space.Left * size, edge - space.Top * size, art, size), icon.Rim));
    }
}
