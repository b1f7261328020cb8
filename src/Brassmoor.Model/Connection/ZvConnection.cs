namespace Brassmoor.Model;

public enum ZvConnectionState { Offline = 0, Connecting = 1, Connected = 2 }

/// <summary>Whether the game has its server: the clock is trusted, and the start-up sequence has come to its end.</summary>
public sealed class ZvConnection(GameState game)
{
    /// <summary>So long the first contact may take before the game calls itself offline.</summary>
    const double PinglessSecondsUntilOffline = 23;

    public readonly GameState Game = game;

    public ZvConnectionState Status { get; private set; } = ZvConnectionState.Connecting;

    bool MeetsCriteriaForConnection => Game.ZvTime.IsClockTrustable && Game.Server.connection.step == ServerSequenceStep.CoreLoop;

    internal void Step()
    {
        if (!Game.Outside.isInternetReachable)
            Status = ZvConnectionState.Offline;
        else if (MeetsCriteriaForConnection)
            Status = ZvConnectionState.Connected;
        else if (Status != ZvConnectionState.Connecting || Game.ZvTime.ActiveSecondsSinceLastPing > PinglessSecondsUntilOffline)
            Status = ZvConnectionState.Offline;
    }
}
