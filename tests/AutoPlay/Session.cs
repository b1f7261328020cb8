using System.Diagnostics;
using Brassmoor.Backend;
using Brassmoor.Engine;
using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Tests.Worlds;

namespace Brassmoor.AutoPlay;

/// <summary>The machine on which the auto-player plays. It owns the clock, the dice, the server and the disk.</summary>
sealed class Session : IDisposable
{
    /// <summary>Of a frame while he acts, and the longest when he only waits for coins.</summary>
    const float Frame = 0.1f, LongestWait = 60;

    /// <summary>Game seconds without any progress, and those in which every stage can be won.</summary>
    const double Patience = 300, LongestStage = 5 * 24 * 3600;

    /// <summary>Reports that are no faults.</summary>
    static readonly string[] allowed =
    [
        "EnsureUserHasCoinsFailed", // a lesson helps out when the player has spent what it needs
    ];

    readonly Clock clock = new();
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brassmoor-autoplay-");
    readonly Surroundings surroundings;
    readonly Screen screen;
    readonly LaunchScript launch;
    readonly List<string> faults = [];
    readonly HashSet<string> told = [];
    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly string pictures;
    readonly int seed, from;
    readonly MonkeyMode mode;
    Monkey? monkey;
    float wait = Frame;
    int numPictures;

    public Session(int seed, bool isCurious, int from, string pictures)
    {
        (this.seed, this.from, this.pictures, mode) = (seed, from, pictures, isCurious ? MonkeyMode.On : MonkeyMode.TimeStages);
        surroundings = new()
        {
            Machine = clock, Seed = seed, Content = ContentFolder.Shipped,
            Storage = new(folder.FullName),
            Http = EmbeddedServer.Connect(new(clock, new UserStore())),
        };
        screen = new(fault => faults.Add(fault.ToString()));
        screen.Resize(54, 96); // nobody looks: the pictures are drawn as small as possible
        screen.Root.Add(launch = new(surroundings, new() { hasAcceptedTermsAndPrivacyPolicy = true }) { Report = Hear });
    }

    GameScript Town => launch.Town!;

    /// <summary>Plays until a stage is reached. False when something went wrong on the way.</summary>
    public bool PlayTo(int stageId)
    {
        var (stage, began) = (0, screen.Time);
        while (launch.Town is null || Reached < stageId)
        {
            Step();
            TellFaults();
            if (launch.Town?.GUI.Open<TragicErrorDialogScript>() != null) return Stop("The game has ended itself.");
            if (IsStuck || screen.Time > began + LongestStage) return Stop("He is stuck.");
            if (launch.Town is null || Reached == stage) continue;
            if (stage > 0) Console.WriteLine($"stage {stage,3} {TimeSpan.FromSeconds(screen.Time - began):d\\.hh\\:mm\\:ss}  ({watch.Elapsed.TotalSeconds:F0} s)");
            (stage, began) = (Reached, screen.Time);
        }
        Console.WriteLine($"Stage {Reached} reached after {TimeSpan.FromSeconds(screen.Time):d\\.hh\\:mm\\:ss} of play, in {watch.Elapsed.TotalSeconds:F0} s.");
        return told.Count == 0;
    }

    /// <summary>Each fault is told once, with a picture; he plays on as long as he can.</summary>
    void TellFaults()
    {
        foreach (var fault in faults)
            if (!allowed.Any(fault.StartsWith) && told.Add(fault.Split('\n')[0])) Stop(fault);
        faults.Clear();
    }

    int Reached => Math.Max(Town.Game.Player.HighestUnlockedStageId, Town.Game.WorldManager.World2.HighestStageBeat + 1);

    void Step()
    {
        wait = monkey is { IsWaiting: true } ? Math.Min(wait * 1.5f, LongestWait) : Frame;
        clock.NowMs += (long)Math.Round(wait * 1000);
        screen.Frame(wait);
        if (launch.Town is not { } town) return;
        monkey ??= new(town, mode, new(seed)) { ActionRandomDelay = 0.2f, CheatToStage = from };
        monkey.Act();
    }

    (int, int) progress;
    double progressAt;

    /// <summary>Nothing has got on for long, though he was not waiting for coins.</summary>
    bool IsStuck
    {
        get
        {
            if (launch.Town is not { Game.Outside.isStartupComplete: true } town) return screen.Time > Patience;
            var now = (Reached, town.Game.Outside.areaInFocus is { } area ? area.shopStates.Sum(shop => shop.currentLevel) + area.ownedClaimableIds.Count : 0);
            if (now != progress || monkey!.IsWaiting) (progress, progressAt) = (now, screen.Time);
            return screen.Time > progressAt + Patience;
        }
    }

    void Hear(string report) => faults.Add(report);

    bool Stop(string why)
    {
        Console.WriteLine($"{why}\n{Where()}");
        Directory.CreateDirectory(pictures);
        var file = Path.Combine(pictures, $"autoplay-{seed}-{++numPictures}.png");
        Console.WriteLine($"Picture: {file}");
        Picture.Save(screen, file);
        return false;
    }

    string Where()
    {
        if (launch.Town is not { } town) return "at the start";
        var (outside, task) = (town.Game.Outside, town.Game.TutorialManager.UnderwayTutorial);
        return $"seed {seed}, reached {Reached}, after {TimeSpan.FromSeconds(screen.Time)}, at {(outside.isMapInFocus ? "the map" : $"stage {outside.stageIdInFocus}")}, last {monkey?.LastAction}, "
            + $"task {task?.Kind} {task?.tutorialStep}.{task?.blockStep}, dialogs [{string.Join(' ', town.GUI.ActiveDialogs.Select(dialog => $"{dialog.Name}:{dialog.State}"))}], "
            + $"touches held by [{string.Join(' ', town.GUI.BlockingSources)}], tap mask {town.Tutorials.TapMaskOrder}, in the middle {screen.NodeAt(default)?.Path}, waiting [{string.Join(' ', town.Game.TutorialManager.ActiveTutorials.Select(waiting => waiting.Kind))}]";
    }

    /// <summary>Saves, and loads what was saved: the worlds must be the same.</summary>
    public bool ReloadsTheSame()
    {
        var trouble = Town.Close();
        var (before, game) = (Worlds(Town.Game), GameState.Load(surroundings));
        var lost = before.Except(Worlds(game)).Take(20).ToList();
        if (lost.Count == 0) return true;
        return Stop($"Not the same after a reload ({trouble}):\n{string.Join('\n', lost)}");
    }

    /// <summary>All fields of the worlds that he plays, but for who stands still because nobody looks.</summary>
    static List<string> Worlds(GameState game) =>
    [
        .. from world in game.WorldManager.sagaWorlds
           where !world.IsTutorialWorld || game.WorldManager.World1.UsesPrologue
           from field in StateText.Of(world)
           where !field.StartsWith(".isPaused", StringComparison.Ordinal)
           select $"World {world.Id}{field}",
        $"{game.Inventory.gems} gems",
    ];

    public void Dispose()
    {
        screen.Root.IsActive = false;
        surroundings.Storage!.Dispose();
        folder.Delete(recursive: true);
    }

    sealed class Clock : TimeProvider
    {
        public long NowMs = 1_800_000_000_000;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.FromUnixTimeMilliseconds(NowMs);
    }
}
