using Brassmoor.Engine;

namespace Brassmoor.Desktop;

/// <summary>
/// Saves a new place of the window while the game runs. When the machine is shut down, Windows ends the game without
/// giving it time to do so.
/// </summary>
sealed class PlaceKeeper(Window window, PlayerOptions options, string folder) : Node
{
    const double SecondsBetweenLooks = 10;

    double nextLook = SecondsBetweenLooks;

    protected override void LateFrame(float seconds)
    {
        if (Screen!.Time < nextLook)
            return;
        nextLook = Screen.Time + SecondsBetweenLooks;
        var place = window.Place;
        if (place == options.Window)
            return;
        options.Window = place;
        options.Write(folder);
    }
}
