using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Brassmoor.Engine;

/// <summary>Draws on the processor: the picture is recorded once and played into horizontal bands by all cores at the same time.</summary>
sealed unsafe class ProcessorSurface : WindowSurface
{
    readonly SKPictureRecorder recorder = new();
    readonly int bands = Environment.ProcessorCount;

    ProcessorSurface(SDL_Window* window) : base(window) { }

    public static ProcessorSurface Open(string title, WindowPlace place)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var window = SDL_CreateWindow(title, place.Width, place.Height, Plain);
        return window == null ? throw new NoDisplayException(title) : new(window);
    }

    public override void Show(int width, int height, Action<SKCanvas> draw)
    {
        var canvas = recorder.BeginRecording(new(0, 0, width, height));
        canvas.Clear();
        draw(canvas);
        using var picture = recorder.EndRecording();
        var pixels = SDL_GetWindowSurface(Window);
        if (pixels == null)
            return; // the window is just changing its size
        Parallel.For(0, bands, band => Play(picture, *pixels, band));
        SDL_UpdateWindowSurface(Window);
    }

    void Play(SKPicture picture, in SDL_Surface pixels, int band)
    {
        var (top, bottom) = (pixels.h * band / bands, pixels.h * (band + 1) / bands);
        if (top == bottom)
            return;
        var info = new SKImageInfo(pixels.w, bottom - top, ColourOf(pixels.format), SKAlphaType.Premul);
        using var surface = SKSurface.Create(info, pixels.pixels + top * pixels.pitch, pixels.pitch);
        surface.Canvas.Translate(0, -top);
        surface.Canvas.DrawPicture(picture);
    }

    static SKColorType ColourOf(SDL_PixelFormat format) => format switch
    {
        SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 => SKColorType.Bgra8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_RGB565 => SKColorType.Rgb565,
        _ => throw new NotSupportedException($"The display wants {format}"),
    };

    public override void Dispose()
    {
        recorder.Dispose();
        base.Dispose();
    }
}
