using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Brassmoor.Engine;

public sealed unsafe partial class Window
{
    /// <summary>What stands for it in titles and task bars: the same picture in several sizes. Windows takes the program's own.</summary>
    public IReadOnlyList<Picture> Icon
    {
        init
        {
            if (OperatingSystem.IsWindows())
                return;
            var sizes = value.Select(DrawIcon).ToArray();
            foreach (var size in sizes[1..])
                SDL_AddSurfaceAlternateImage((SDL_Surface*)sizes[0], (SDL_Surface*)size);
            SDL_SetWindowIcon(surface.Window, (SDL_Surface*)sizes[0]);
            foreach (var size in sizes)
                SDL_DestroySurface((SDL_Surface*)size);
        }
    }

    static nint DrawIcon(Picture picture)
    {
        var info = new SKImageInfo((int)picture.Width, (int)picture.Height, SKColorType.Bgra8888);
        using var canvas = SKSurface.Create(info);
        picture.Draw(canvas.Canvas);
        var icon = SDL_CreateSurface(info.Width, info.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        canvas.ReadPixels(info.WithAlphaType(SKAlphaType.Unpremul), icon->pixels, icon->pitch, 0, 0);
        return (nint)icon;
    }
}
