namespace Brassmoor.Model;

/// <summary>The queue of live events: wide while they load, narrow afterwards, so that it never is in the way.</summary>
public sealed class EventsServerConnection(GameState game) : ServerConnection(game)
{
    protected override int MaxActiveRequests => Game.EventsService.IsFinishedInitializing ? 1 : 5;
    protected override IReadOnlyList<int> BackoffSeconds => [0, 1, 2, 3, 5, 8];
}
