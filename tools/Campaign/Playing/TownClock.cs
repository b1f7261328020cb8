using System.Net;
using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>A machine whose clock stands in the morning; the game's steps make the time, and its server always agrees with it.</summary>
public sealed class TownClock : TimeProvider
{
    static readonly DateTimeOffset start = new(2030, 5, 1, (int)Habit.FirstHour, 0, 0, TimeSpan.Zero);

    GameState? game;

    /// <summary>A new player, who looks at the map of World 1.</summary>
    public static GameState NewGame(IContent content)
    {
        var clock = new TownClock();
        var game = clock.game = GameState.Load(new()
        {
            Content = content,
            Machine = clock,
            Http = new(new TimeServer(clock)) { BaseAddress = new("http://town") },
        });
        game.Server.SetServerDown(); // it tells the time, and nothing else
        game.WorldManager.World1.SwitchFocusTo();
        game.Step(0);
        game.Step(0);
        return game;
    }

    public override DateTimeOffset GetUtcNow() => start;

    sealed class TimeServer(TownClock clock) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent($$"""{"unix_time_ms":{{clock.game!.ZvTime.NowMs}}}""") });
    }
}
