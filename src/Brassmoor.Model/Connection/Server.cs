namespace Brassmoor.Model;

/// <summary>The game's one way to its server.</summary>
public sealed class Server(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>What waits to be reported.</summary>
    public readonly Queue<(string Message, string? Details)> Reports = new();

    /// <summary>Reports an unexpected state; the caller carries on with a safe default.</summary>
    public void SendGenericMessage(string message, string? details = null) => Reports.Enqueue((message, details));
}
