namespace Brassmoor.Model;

/// <summary>The game's one way to its server.</summary>
public sealed class Server(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>What waits to be reported, oldest first.</summary>
    public readonly List<GenericMessage> queuedGenericMessages = [];

    public ServerConnectionStatus ConnectionStatus { get; private set; }

    public bool IsConnected => ConnectionStatus == ServerConnectionStatus.Online;

    /// <summary>Reports an unexpected state; the caller carries on with a safe default.</summary>
    public void SendGenericMessage(string message, string? details = null)
    {
        var report = new GenericMessage(message);
        if (details != null)
            report.details["details"] = details;
        SendGenericMessage(report);
    }

    /// <summary>Reports an unexpected state with details of the caller's own.</summary>
    public void SendGenericMessage(GenericMessage message) => queuedGenericMessages.Add(message);
}
