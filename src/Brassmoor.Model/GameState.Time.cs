namespace Brassmoor.Model;

public sealed partial class GameState
{
    /// <summary>
    /// Lets the game live on to the given instant: only the world in focus. The others catch up in one step when the player
    /// turns to them.
    /// </summary>
    void FastForwardGameToMs(long ms)
    {
        var isWatched = !Outside.firstForegroundFrame;
        Outside.firstForegroundFrame = false;
        Outside.worldInFocus?.FastForwardToMs(isWatched, ms);
    }
}
