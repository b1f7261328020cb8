using System.Numerics;
using SkiaSharp;

namespace Brassmoor.Art;

/// <summary>
/// The hand that draws every picture of the game. A drawing says what there is, in what colour and on which way light falls;
/// the pen sees to the rest: outlines keep their weight however large a part is drawn, small parts get finer ones,
/// and light comes from the upper left even on what is turned or mirrored.
/// </summary>
/// <param name="canvas">What it draws on.</param>
/// <param name="line">The weight of a large outline: 10 for shops and people, 8 for icons, 0 for scenery, which has none.</param>
public sealed class Pen(SKCanvas canvas, float line = 10)
{
    Matrix3x2 turn = Matrix3x2.Identity;
    float scale = 1;

    /// <summary>While a sticker is cut out: how far beyond the outlines, and in which colour.</summary>
    (float Width, SKColor Colour)? rim;

    /// <summary>While a picture is measured: what it has covered so far.</summary>
    SKRect? space;

    /// <summary>While a shadow play is drawn: the one ramp of all shapes.</summary>
    Ramp? shadows;

    /// <summary>While a drawing is taken apart: which of its slices is wanted.</summary>
    internal Slices? Slices { private get; init; }

    /// <summary>Whoever it draws has his eyes closed.</summary>
    public bool IsNight { get; init; }

    /// <summary>Whoever it draws is in the middle of a word: his mouth stands otherwise than usual.</summary>
    public bool IsSpeaking { get; init; }

    /// <summary>The recipe of the house: a base, a light and a shade that follow the outline, and a line around them.</summary>
    /// <param name="form">How light falls on it.</param>
    /// <param name="inside">Draws what lies on the shape and ends at its outline.</param>
    public void Shape(Outline outline, Ramp ramp, Form form = Form.Round, Action? inside = null)
    {
        var small = SmallSideOf(outline);
        var weight = WeightFor(small);
        var shade = line == 0 ? Math.Min(0.14f * small, 22) : Math.Clamp(2 + 0.07f * small, 4, 22) + weight / 2;
        var (light, dark) = form switch
        {
            Form.Round => (new Vector2(0.55f * shade + 0.2f * weight), new Vector2(-shade)),
            Form.Wall => (Vector2.Zero, new Vector2(-shade, 0)),
            Form.Slab => (new Vector2(0, 0.5f * shade + 0.2f * weight), new Vector2(0, -shade)),
            Form.Hollow => (Vector2.Zero, new Vector2(shade)),
            _ => (Vector2.Zero, Vector2.Zero),
        };
        Shape(outline.Path, ramp, weight, light, dark, inside);
    }

    /// <summary>Cards, buttons and all that lies on a table: light along the upper edge, and a lower edge of exactly this height.</summary>
    public void Board(Outline outline, Ramp ramp, float edge, float light = 5, Action? inside = null)
    {
        var weight = WeightFor(SmallSideOf(outline));
        var (above, below) = (light == 0 ? 0 : light + weight / 2, edge == 0 ? 0 : edge + weight / 2);
        Shape(outline.Path, ramp, weight, new(0, above), new(0, -below), inside);
    }

    static float SmallSideOf(Outline outline) => Math.Min(outline.Path.Bounds.Width, outline.Path.Bounds.Height);

    float WeightFor(float smallSide) => line * (0.4f + 0.6f * Math.Min(1, smallSide * scale / 70)) / scale;

    void Shape(SKPath path, Ramp ramp, float weight, Vector2 light, Vector2 dark, Action? inside)
    {
        if (IsAside)
            return;
        if (rim is { } cut)
        {
            Stroke(path, weight + 2 * cut.Width / scale, cut.Colour, SKPaintStyle.StrokeAndFill);
            return;
        }
        if (shadows is { } dim)
            ramp = dim;
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        canvas.DrawColor(ramp.Base);
        Crescent(path, light, ramp.Light);
        Crescent(path, dark, ramp.Shade);
        inside?.Invoke();
        canvas.Restore();
        if (weight > 0)
            Stroke(path, weight, Ramp.Plum);
    }

    /// <summary>A limb, pipe or cable: an outlined line.</summary>
    public void Tube(Outline along, float width, Ramp ramp)
    {
        if (IsAside)
            return;
        var weight = line * 0.8f / scale;
        if (rim is { } cut)
        {
            Stroke(along.Path, width + 2 * weight + 2 * cut.Width / scale, cut.Colour);
            return;
        }
        if (shadows is { } dim)
            ramp = dim;
        Stroke(along.Path, width + 2 * weight, Ramp.Plum);
        Stroke(along.Path, width, ramp.Base);
        if (width * scale < 16)
            return;
        var shift = Local(new Vector2(-0.18f * width));
        canvas.Save();
        canvas.Translate(shift.X, shift.Y);
        Stroke(along.Path, width * 0.28f, ramp.Light);
        canvas.Restore();
    }

    /// <summary>A drawn detail: a smile, a seam, a plank. Plum unless told otherwise, and never too fine to be seen.</summary>
    public void Ink(Outline along, float width = 6, SKColor? colour = null)
    {
        if (IsAside)
            return;
        if (space != null)
            Grow(along.Path, width);
        else if (rim == null && (shadows == null || colour == null))
            Stroke(along.Path, Math.Max(width, 0.4f * line / scale), colour ?? Ramp.Plum);
    }

    /// <summary>A broken line.</summary>
    /// <param name="before">How much of it lies before the outline: so pieces of a line go on in the same beat.</param>
    public void Dashes(Outline along, float width, float dash, float gap, SKColor colour, float before = 0)
    {
        if (IsAside || rim != null || shadows != null)
            return;
        using var broken = SKPathEffect.CreateDash([dash, gap], before);
        Stroke(along.Path, width, colour, effect: broken);
    }

    /// <summary>A dash of light on glass, enamel and buttons; not on cloth, skin or wood.</summary>
    public void Gloss(Outline along, float width = 10) => Ink(along, width, Ramp.Chalk.Fade(0.8f));

    /// <summary>A patch of one colour, without an outline.</summary>
    public void Fill(Outline outline, SKColor colour)
    {
        if (IsAside)
            return;
        if (space != null)
            Grow(outline.Path, 0);
        if (rim != null || shadows != null)
            return;
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawPath(outline.Path, paint);
    }

    /// <summary>Sun rays around a point: they mark a place of honour.</summary>
    public void Rays(float x, float y, float radius, int count, SKColor colour, float angle = 8)
    {
        using var rays = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var start = angle * MathF.PI / 180 + MathF.Tau * i / count;
            rays.MoveTo(x, y);
            rays.LineTo(x + radius * MathF.Cos(start), y + radius * MathF.Sin(start));
            rays.LineTo(x + radius * MathF.Cos(start + MathF.PI / count), y + radius * MathF.Sin(start + MathF.PI / count));
            rays.Close();
        }
        Fill(new(rays.Detach()), colour);
    }

    /// <summary>A piece that can move by itself, around a point. In the picture as a whole it is like everything else.</summary>
    public void Part(string name, float x, float y, Action<Pen> art) => Part(name, x, y, SliceKind.Inner, art);

    /// <summary>A part that stands out against the sky: its cream edge moves with it.</summary>
    public void Outer(string name, float x, float y, Action<Pen> art) => Part(name, x, y, SliceKind.Outer, art);

    /// <summary>A part that is only seen when it has something to do: steam, a spark, what is being served.</summary>
    public void Extra(string name, float x, float y, Action<Pen> art) => Part(name, x, y, SliceKind.Extra, art);

    /// <summary>Somebody who is not always there: when he comes, his cream edge comes with him.</summary>
    public void Guest(string name, float x, float y, Action<Pen> art) => Part(name, x, y, SliceKind.Guest, art);

    /// <summary>What happens in a window or a gate: parts that leave it are hidden there.</summary>
    public void Window(float x, float y, float width, float height, Action<Pen> art)
    {
        if (Slices == null)
        {
            using var glass = Within(Outline.Card(x, y, width, height, 0, 0));
            art(this);
            return;
        }
        Slices.OpenWindow(Placed(SKRect.Create(x, y, width, height)));
        art(this);
        Slices.CloseWindow();
    }

    void Part(string name, float x, float y, SliceKind kind, Action<Pen> art)
    {
        if (Slices?.Begin(name, kind, Vector2.Transform(new(x, y), turn)) == true)
        {
            art(this);
            Slices.End();
        }
        else if (kind is SliceKind.Inner or SliceKind.Outer)
            art(this);
    }

    /// <summary>What is drawn now belongs to a slice that is not wanted.</summary>
    bool IsAside => Slices is { IsWanted: false };

    SKRect Placed(SKRect place) => ToSkia(turn).MapRect(place);

    static SKMatrix ToSkia(in Matrix3x2 place) => new(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1);

    /// <summary>A picture inside this one.</summary>
    /// <param name="angle">Degrees, with the clock.</param>
    /// <param name="flip">Mirrors it from left to right.</param>
    public void At(float x, float y, Action<Pen> art, float size = 1, float angle = 0, bool flip = false)
    {
        var (outerTurn, outerScale) = (turn, scale);
        var radians = angle * MathF.PI / 180;
        var place = Matrix3x2.CreateScale(flip ? -size : size, size) * Matrix3x2.CreateRotation(radians) * Matrix3x2.CreateTranslation(x, y);
        (turn, scale) = (place * turn, scale * size);
        canvas.Save();
        canvas.Concat(ToSkia(place));
        art(this);
        canvas.Restore();
        (turn, scale) = (outerTurn, outerScale);
    }

    /// <summary>The same on both sides of a middle line, from which the drawing counts.</summary>
    public void Both(Action<Pen> art) => Both(0, art);

    public void Both(float middle, Action<Pen> art)
    {
        At(middle, 0, art);
        At(middle, 0, art, flip: true);
    }

    /// <summary>Cuts a picture out: all that can be tapped and all that matters has a cream rim and a shadow.</summary>
    public void Sticker(Action<Pen> art, float width = 11)
    {
        if (rim != null)
        {
            art(this);
            return;
        }
        Faded(0.3f, () => At(width * 0.45f, width * 1.1f, shadow => shadow.Cut(art, width, Ramp.Plum)));
        Cut(art, width, Ramp.Rim);
        art(this);
    }

    /// <summary>White light around a sticker, to be tinted. It spares the sticker itself, so it may lie above or below it.</summary>
    public void Halo(Action<Pen> art) => Faded(1, () =>
    {
        Faded(0.4f, () => Cut(art, 58, SKColors.White));
        Cut(art, 32, SKColors.White);
        Cut(art, 10, SKColors.Transparent);
    });

    /// <summary>A picture as a play of shadows: its shapes in one ramp, without patterns and gloss.</summary>
    public void Shadows(Action<Pen> art, Ramp ramp)
    {
        if (rim != null)
        {
            art(this);
            return;
        }
        Cut(art, 8, ramp.Light);
        shadows = ramp;
        art(this);
        shadows = null;
    }

    /// <summary>Only the form of a picture, grown by a width, in one colour.</summary>
    public void Cut(Action<Pen> art, float width, SKColor colour)
    {
        rim = (width, colour);
        art(this);
        rim = null;
    }

    /// <summary>Until it is disposed of, nothing shows beyond this outline.</summary>
    public SKAutoCanvasRestore Within(Outline outline)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        // A soft edge along a straight cut would show as a seam between two halves.
        canvas.ClipPath(outline.Path, SKClipOperation.Intersect, antialias: !outline.Path.IsRect);
        return restore;
    }

    /// <summary>Draws something as a whole at a lower opacity.</summary>
    public void Faded(float opacity, Action art)
    {
        using var paint = new SKPaint { Color = SKColors.White.Fade(opacity) };
        canvas.SaveLayer(paint);
        art();
        canvas.Restore();
    }

    /// <summary>Draws something as one sees it from afar.</summary>
    /// <param name="part">How much of its colours is lost in those of the air.</param>
    public void Hazy(SKColor air, float part, Action art)
    {
        using var haze = SKColorFilter.CreateBlendMode(air.Fade(part), SKBlendMode.SrcATop);
        using var paint = new SKPaint { ColorFilter = haze };
        canvas.SaveLayer(paint);
        art();
        canvas.Restore();
    }

    /// <summary>The space that a picture takes, without the weight of its outlines.</summary>
    public static SKRect Measure(Action<Pen> art) => Measure(art, null);

    internal static SKRect Measure(Action<Pen> art, Slices? slices)
    {
        using var nowhere = new SKNoDrawCanvas(1, 1);
        var pen = new Pen(nowhere, 0) { space = SKRect.Empty, Slices = slices };
        pen.Cut(art, 0, SKColors.White);
        return pen.space.Value;
    }

    void Grow(SKPath path, float width)
    {
        using var placed = new SKPath(path);
        placed.Transform(ToSkia(turn));
        var bounds = placed.TightBounds;
        bounds.Inflate(width * scale / 2, width * scale / 2);
        space = space is { IsEmpty: false } known ? SKRect.Union(known, bounds) : bounds;
        Slices?.All[^1].Grow(bounds);
    }

    /// <summary>What a shape moved by this much leaves uncovered of itself.</summary>
    void Crescent(SKPath path, Vector2 shift, SKColor colour)
    {
        if (shift == Vector2.Zero)
            return;
        shift = Local(shift);
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        using var outside = new SKPath(path) // others may be drawing the same one
        {
            FillType = path.FillType == SKPathFillType.EvenOdd ? SKPathFillType.InverseEvenOdd : SKPathFillType.InverseWinding,
        };
        canvas.Save();
        canvas.Translate(shift.X, shift.Y);
        canvas.DrawPath(outside, paint);
        canvas.Restore();
    }

    void Stroke(SKPath path, float width, SKColor colour, SKPaintStyle style = SKPaintStyle.Stroke, SKPathEffect? effect = null)
    {
        if (space != null)
        {
            Grow(path, width);
            return;
        }
        using var paint = new SKPaint
        {
            Color = colour,
            IsAntialias = true,
            Style = style,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            BlendMode = rim == null ? SKBlendMode.SrcOver : SKBlendMode.Src,
            PathEffect = effect,
        };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A direction of the finished picture as it is seen from inside a turned or mirrored part.</summary>
    Vector2 Local(Vector2 direction) =>
        Matrix3x2.Invert(turn, out var back) ? Vector2.TransformNormal(direction, back) * scale : direction;
}
