using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>A machine whose clock stands in the morning; the game's steps make the time, and its server always agrees with it.</summary>
public sealed class TownClock : TimeProvider
{
    static readonly DateTimeOffset start = new(2030, 4, 29, (int)Habit.FirstHour, 0, 0, TimeSpan.Zero);

    GameState? game;

    /// <summary>A new player, who looks at the map of World 1. His server tells the time, and nothing else.</summary>
    public static GameState NewGame(IContent content)
    {
        var game = NewGame(content, clock => new(clock, new UserStore()));
        game.Server.SetServerDown();
        game.Step(0);
        game.Step(0);
        return game;
    }

    /// <summary>The same with a server that has more to offer.</summary>
    public static GameState NewGame(IContent content, Func<TimeProvider, GameServer> open, int seed = 0)
    {
        var clock = new TownClock();
        clock.game = GameState.Load(new() { Content = content, Machine = clock, Seed = seed, Http = EmbeddedServer.Connect(open(new ServerClock(clock))) });
        clock.game.Outside.isStartupComplete = true;
        clock.game.WorldManager.World1.SwitchFocusTo();
        return clock.game;
    }

    public override DateTimeOffset GetUtcNow() => start;

    sealed class ServerClock(TownClock clock) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => clock.game?.ZvTime.NowMs is > 0 and var ms ? DateTimeOffset.FromUnixTimeMilliseconds(ms) : start;
    }
}
