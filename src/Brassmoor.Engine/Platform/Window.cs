using SDL;
using Tmds.DBus.Protocol;
using static SDL.SDL3;

namespace Brassmoor.Engine;

/// <summary>The window in which a screen is played. It opens as high as the display comfortably allows, or where it was last.</summary>
public sealed unsafe partial class Window : IDisposable
{
    readonly WindowSurface surface;

    /// <param name="driver">The name of the way to the display, such as "dummy" for none; null finds one.</param>
    public Window(string title, WindowPlace? last = null, Drawing drawing = Drawing.Automatic, string? driver = null)
    {
        if (driver != null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, driver);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8); // the player may fall asleep, and so may his machine
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8); // who comes from another window need not tap twice
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8); // else some desktops switch their effects off
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException(title);
        (this.title, notices) = (title, new(title, OperatingSystem.IsLinux() ? DBusAddress.Session : null));
        notices.Clicked += () => isCalled = true;
        var place = WindowPlace.Choose(last, FreeParts());
        normal = (place.X, place.Y, place.Width, place.Height);
        surface = WindowSurface.Open(title, place, drawing);
        if (place.IsMaximised)
            SDL_MaximizeWindow(surface.Window);
        ReadFlags();
    }

    /// <summary>What is still to do when the player has closed the game needs no window. Ask for its place before.</summary>
    public void Hide() => SDL_HideWindow(surface.Window);

    public void Dispose()
    {
        notices.Dispose();
        surface.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
