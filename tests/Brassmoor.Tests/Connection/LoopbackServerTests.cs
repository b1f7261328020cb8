using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Tests.Connection;

public sealed class LoopbackServerTests : IDisposable
{
    readonly GameServer answers = new(TimeProvider.System, new UserStore());
    readonly LoopbackServer server;

    public LoopbackServerTests()
    {
        server = new(answers);
        _ = server.Run();
    }

    public void Dispose() => server.Dispose();

    /// <summary>Over real sockets and in real time, through an answer that breaks off.</summary>
    [Fact]
    public async Task Two_games_share_a_server()
    {
        var games = new[] { Start("first"), Start("second") };
        answers.Misbehaviour = new() { IsCut = true };
        await Play(games, until: () => games.All(game => game.ZvTime.UnscaledTime > 1));
        Assert.All(games, game => Assert.False(game.ZvTime.IsClockTrustable));

        answers.Misbehaviour = new();
        await Play(games, until: () => games.All(game => game.Server.IsConnected));
        Assert.Equal(2, answers.Users.All.Count);
        Assert.All(games, game => Assert.InRange(game.Player.createdAtMs, 1, game.ZvTime.NowMs + 1000));
    }

    [Fact]
    public async Task Nobody_may_ask_in_the_name_of_another_host()
    {
        using var client = new HttpClient { BaseAddress = server.Address };
        Assert.True((await client.GetAsync("/time")).IsSuccessStatusCode);
        client.DefaultRequestHeaders.Host = "game.example";
        Assert.False((await client.GetAsync("/time")).IsSuccessStatusCode);
    }

    GameState Start(string device)
    {
        var game = GameState.Load(new()
        {
            Http = new HttpClient { BaseAddress = server.Address },
            Device = new(device, device, "PC", "Desktop"),
            Background = Task.Run,
        });
        game.Outside.isStartupComplete = true;
        return game;
    }

    static async Task Play(GameState[] games, Func<bool> until)
    {
        for (var frame = 0; frame < 2000 && !until(); frame++)
        {
            await Task.Delay(TimeSpan.FromMilliseconds(2));
            foreach (var game in games)
                game.Step(0.02);
        }
        Assert.True(until());
    }
}
