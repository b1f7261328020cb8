namespace Brassmoor.Model;

public sealed partial class GameState
{
    /// <summary>
    /// Brings the saved player back, or begins a new one. The player's file comes before the worlds' new-user step, because
    /// the AB tests decide what is in the worlds; the worlds' files come after it.
    /// </summary>
    public void LoadGameState()
    {
        if (Player.UserGuid.Length == 0)
            Player.UserGuid = Guid.NewGuid().ToString();
    }

    /// <summary>Lets the given seconds pass: the only way in which the game moves.</summary>
    public void Step(double seconds)
    {
        ZvTime.Step(seconds);
    }
}
