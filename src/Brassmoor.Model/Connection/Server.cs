namespace Brassmoor.Model;

/// <summary>The game's one way to its server.</summary>
public sealed class Server
{
    public readonly GameState Game;

    /// <summary>The conversation that every start begins.</summary>
    public readonly ServerScript connection;

    /// <summary>What waits to be reported, oldest first.</summary>
    public readonly List<GenericMessage> queuedGenericMessages = [];

    /// <summary>Cloud saves loaded since the program started, and how many of them were another player's.</summary>
    public int numCloudLoads, numTimesSwitchedUser;

    internal readonly ServerLine Line;

    ServerConnectionStatus finalStatus;

    public Server(GameState game)
    {
        Game = game;
        Line = new(game.Surroundings);
        connection = new(game);
    }

    public ServerConnectionStatus ConnectionStatus => finalStatus != ServerConnectionStatus.Offline ? finalStatus
        : Game.ZvConnection.Status switch
        {
            ZvConnectionState.Connected => ServerConnectionStatus.Online,
            ZvConnectionState.Connecting => ServerConnectionStatus.Startup,
            _ => ServerConnectionStatus.Offline,
        };

    public bool IsConnected => ConnectionStatus == ServerConnectionStatus.Online;

    public bool CanMakeRequests => finalStatus == ServerConnectionStatus.Offline;

    public bool IsClientErrorHandling => finalStatus == ServerConnectionStatus.ClientErrorHandling;

    /// <summary>Reports an unexpected state; the caller carries on with a safe default.</summary>
    public void SendGenericMessage(string message, string? details = null)
    {
        var report = new GenericMessage(message);
        report.details["stackTrace"] = Environment.StackTrace;
        report.details["focus"] = Game.Outside.stageIdInFocus;
        report.details["numCloudLoads"] = numCloudLoads;
        report.details["numTimesSwitchedUser"] = numTimesSwitchedUser;
        if (details != null)
            report.details["details"] = details;
        SendGenericMessage(report);
    }

    /// <summary>Reports an unexpected state with details of the caller's own.</summary>
    public void SendGenericMessage(GenericMessage message)
    {
        queuedGenericMessages.Add(message);
        Game.Audience.HandleReport(message);
    }

    /// <summary>Reports a failure that nobody caught, at once and whatever the state of the connection.</summary>
    public void ReportException(string error, string stackTrace) =>
        connection.SendRequest(new ReportExceptionRequest(Game, error, stackTrace), force: true);

    /// <summary>Tells the server that these messages were shown.</summary>
    public void ConfirmMessages(params int[] messageIds) => connection.SendRequest(new ConfirmMessagesRequest(Game, messageIds));

    /// <summary>The server wants no requests.</summary>
    public void SetServerDown() => finalStatus = ServerConnectionStatus.ServerDown;

    /// <summary>The server refuses this version: the player is asked to update.</summary>
    public void SetServerIncompatible()
    {
        finalStatus = ServerConnectionStatus.Incompatible;
        Game.TutorialManager.ActivateNew(FlowTaskKind.Block_ClientUpgradeRequired, cap: 1);
    }

    /// <summary>The error screen is up: only reports leave.</summary>
    public void SetClientErrorHandling() => finalStatus = ServerConnectionStatus.ClientErrorHandling;

    /// <summary>Takes over what the last game had still to report.</summary>
    internal void ContinueFrom(Server last)
    {
        queuedGenericMessages.AddRange(last.queuedGenericMessages);
        (numCloudLoads, numTimesSwitchedUser) = (last.numCloudLoads, last.numTimesSwitchedUser);
        if (last.finalStatus == ServerConnectionStatus.Incompatible)
            SetServerIncompatible();
    }

    /// <summary>Takes the answers that have come, and asks what there is to ask.</summary>
    internal void Step()
    {
        if (!IsClientErrorHandling)
        {
            Game.ZvConnection.Step();
            Game.CloudLoadService.Step();
        }
        if (Game.Surroundings.Http == null)
            return;
        connection.Step();
        Game.AdsMediationManager.Step();
    }
}
