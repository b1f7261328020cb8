using System.Numerics;
using SkiaSharp;

namespace Brassmoor.Engine;

/// <summary>
/// A text as an image, for as long as it fades or its scale changes. Letters would have to be drawn anew at every size, and of a
/// half transparent text the outline would show through the letters.
/// </summary>
sealed class TextStamp
{
    SKImage? image;
    float scale;

    public void Draw(Painter painter, SKRect bounds, Action<SKCanvas> draw)
    {
        var shown = painter.IsSettled ? painter.Scale : painter.PixelsPerUnit;
        if (image == null || (painter.IsSettled ? scale != shown : scale < Math.Min(shown, painter.Scale)))
            Take(bounds, Math.Max(shown, painter.Scale), draw); // what falls from above is sharp on its way down
        painter.Draw(image!, scale, new(bounds.Left, bounds.Top));
    }

    public void Forget()
    {
        image?.Dispose();
        image = null;
    }

    void Take(SKRect bounds, float scale, Action<SKCanvas> draw)
    {
        Forget();
        this.scale = scale;
        var size = new SKSizeI((int)MathF.Ceiling(bounds.Width * scale), (int)MathF.Ceiling(bounds.Height * scale));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-bounds.Left, -bounds.Top);
        draw(surface.Canvas);
        image = surface.Snapshot();
    }
}
