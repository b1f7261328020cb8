using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>
/// Something to look at: it builds itself like any widget and fills the screen. The tool shows it, and the same class is its
/// automated test. A new one gets a line in Pages.
/// </summary>
/// <param name="player">Whose game runs behind it; its widgets reach it as their Town. Without one it is a new player's.</param>
public abstract class Page(GameState? player = null) : Node
{
    /// <summary>The game runs: the time to open a dialog or the map.</summary>
    protected virtual void Opened() { }

    protected sealed override void Created()
    {
        Insert(0, new GameScript(player ?? Players.New()));
        Opened();
    }
}
