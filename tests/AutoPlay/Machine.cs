using Brassmoor.Backend;
using Brassmoor.Desktop;
using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Tests.Worlds;

namespace Brassmoor.AutoPlay;

/// <summary>The machine on which he plays: its clock, disk, server and screen. Game time and server time pass together.</summary>
sealed class Machine : IDisposable
{
    readonly Clock clock = new();
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brassmoor-autoplay-");
    readonly ClientData client = new() { hasAcceptedTermsAndPrivacyPolicy = true };
    readonly Surroundings surroundings;
    LaunchScript launch = null!;

    /// <param name="seed">Of the game's dice.</param>
    /// <param name="beginsInPrologue">New players begin there.</param>
    /// <param name="pack">Fills the player's folder.</param>
    public Machine(int seed, bool beginsInPrologue, Action<string>? pack)
    {
        pack?.Invoke(folder.FullName);
        surroundings = new()
        {
            Machine = clock,
            Seed = seed,
            Content = ContentFolder.Shipped,
            Http = EmbeddedServer.Connect(new(clock, new UserStore()) { Assets = TownEvents.File, Events = TownEvents.Calendar(EventCalendar.HalfAWeek) }),
            Device = new("this machine", "Computer", "PC", "Desktop"),
        };
        if (beginsInPrologue)
            surroundings.Arms["ab_tutorials"] = ABTest_Tutorials.variant;
        Start(Session.Upright);
    }

    public Screen Screen { get; private set; } = null!;

    /// <summary>Where the player finds what he did, if he is counted.</summary>
    public string Notes => Path.Combine(folder.FullName, "analytics.jsonl");

    public void BeginCounting() => surroundings.Analytics = new AnalyticsFile(Notes);

    /// <summary>Its size in pixels.</summary>
    public (int Width, int Height) Window { get; private set; }

    /// <summary>The game, once it has come up.</summary>
    public GameScript? Town => launch.Town is { Game.Outside.isStartupComplete: true } town ? town : null;

    /// <summary>Seconds of play, over all starts of the program.</summary>
    public double Played { get; private set; }

    /// <summary>What went wrong since somebody looked.</summary>
    public List<string> Faults { get; } = [];

    public void Frame(float seconds)
    {
        clock.NowMs += (long)Math.Round(seconds * 1000);
        Played += seconds;
        Screen.Frame(seconds);
    }

    /// <summary>Closes the program and opens it again. Whatever is not the same then is a fault.</summary>
    /// <param name="away">What the player does in between takes so long.</param>
    /// <param name="size">Of the next window. Nobody looks: its pictures are drawn as small as possible.</param>
    public void Restart(TimeSpan away, (int Width, int Height) size)
    {
        Town!.Close();
        var before = State(Town.Game);
        Stop();
        surroundings.Storage = new(folder.FullName);
        var lost = before.Except(State(GameState.Load(surroundings))).Take(12).ToList();
        surroundings.Storage.Dispose();
        if (lost.Count > 0)
            Faults.Add($"Not the same after a restart:\n{string.Join('\n', lost)}");
        clock.NowMs += (long)away.TotalMilliseconds;
        Start(size);
    }

    void Start((int Width, int Height) size)
    {
        surroundings.Storage = new(folder.FullName);
        Screen = new(fault => Faults.Add(fault.ToString()));
        Screen.Resize(size.Width, size.Height);
        Window = size;
        Screen.Root.Add(launch = new(surroundings, client) { Report = Faults.Add });
    }

    void Stop()
    {
        Screen.Root.IsActive = false;
        surroundings.Storage!.Dispose();
    }

    /// <summary>All fields of the worlds that he plays, but for who stands still because nobody looks, and which stages he has left out.</summary>
    static List<string> State(GameState game) =>
    [
        .. from world in game.WorldManager.sagaWorlds
           where !world.IsTutorialWorld || game.WorldManager.World1.UsesPrologue
           from field in StateText.Of(world)
           where !field.StartsWith(".isPaused", StringComparison.Ordinal) && !field.Contains(".isCheating", StringComparison.Ordinal)
           select $"World {world.Id}{field}",
        $"{game.Inventory.gems} gems",
    ];

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }

    sealed class Clock : TimeProvider
    {
        public long NowMs = 1_800_000_000_000;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.FromUnixTimeMilliseconds(NowMs);
    }
}
