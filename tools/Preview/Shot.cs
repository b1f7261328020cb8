using SkiaSharp;

namespace Brassmoor.Preview;

/// <summary>How a page is drawn without a window.</summary>
public sealed record Shot(int Width = 540, int Height = 960, float Seconds = 1)
{
    /// <summary>Plays a page and gives its last picture. What goes wrong on the way is thrown at the end.</summary>
    public SKImage Take(Page page)
    {
        var faults = new List<Exception>();
        var screen = new Screen(faults.Add);
        screen.Resize(Width, Height);
        screen.Root.Add(page);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        for (var frame = 0; frame <= Seconds * 60; frame++)
            if (screen.Frame(frame == 0 ? 0 : 1 / 60f)) screen.Draw(surface.Canvas);
        if (faults.Count > 0) throw new AggregateException(faults);
        return surface.Snapshot();
    }

    public void Save(Page page, string file)
    {
        using var image = Take(page);
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var output = File.Create(file);
        png.SaveTo(output);
    }
}
