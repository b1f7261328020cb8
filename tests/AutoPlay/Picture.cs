using Brassmoor.Engine;
using SkiaSharp;

namespace Brassmoor.AutoPlay;

static class Picture
{
    /// <summary>Saves what the player would see now.</summary>
    public static void Save(Screen screen, string file)
    {
        var pixels = screen.PixelsPerUnit;
        screen.Resize(540, 960);
        screen.Frame(0);
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        screen.Draw(surface.Canvas);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var output = File.Create(file);
        png.SaveTo(output);
        screen.Resize((int)MathF.Round(pixels * Screen.CanvasWidth), (int)MathF.Round(pixels * screen.CanvasHeight));
    }
}
