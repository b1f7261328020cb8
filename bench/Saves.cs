using System.Diagnostics;
using Brassmoor.Backend;
using Brassmoor.Model;

namespace Brassmoor.Bench;

/// <summary>A full campaign in a folder of its own, with the server inside the program, as a player has it.</summary>
sealed class SavedCampaign : IDisposable
{
    public readonly string Folder = Directory.CreateTempSubdirectory("brassmoor-bench-").FullName;

    public readonly Surroundings Surroundings;

    public SavedCampaign(IContent? content = null)
    {
        var server = new GameServer(TimeProvider.System, new UserStore(Path.Combine(Folder, "server"), DurableFile.Write));
        Surroundings = new()
        {
            Content = content ?? new FullCampaign(),
            Storage = new(Folder),
            Http = EmbeddedServer.Connect(server),
            Background = Task.Run,
        };
        Game = Start();
        FullCampaign.Complete(Game);
        Save();
        Game.CampaignDataService.FinishWriting();
    }

    public GameState Game { get; }

    public GameState Start()
    {
        var game = GameState.Load(Surroundings);
        game.Outside.isStartupComplete = true;
        game.Step(0);
        return game;
    }

    /// <summary>Saves everything at once; mostly it is the player and one world.</summary>
    public void Save()
    {
        foreach (var world in Game.WorldManager.sagaWorlds)
            world.IsDirty = true;
        Game.CampaignDataService.PerformSave(true);
    }

    public void Dispose()
    {
        Surroundings.Storage!.Dispose();
        try
        {
            Directory.Delete(Folder, recursive: true);
        }
        catch (IOException) { } // the server is still writing an answer; the system clears this folder
    }
}

/// <summary>What a save takes from the frame; packing, writing and sending go on elsewhere.</summary>
sealed class SaveInFrame() : Measure("ms", 2)
{
    protected override double Take()
    {
        using var campaign = new SavedCampaign();
        var best = double.MaxValue;
        for (var save = 0; save < 100; save++)
        {
            campaign.Game.Step(0.016);
            var start = Stopwatch.GetTimestamp();
            campaign.Save();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            campaign.Game.CampaignDataService.FinishWriting();
        }
        return best;
    }
}

/// <summary>From the files to a game that can be played, content and all.</summary>
sealed class LoadCampaign() : Measure("ms", 60)
{
    protected override double Take()
    {
        using var campaign = new SavedCampaign();
        return Milliseconds(() => campaign.Start());
    }
}

/// <summary>Frames until the clock is trusted. The map is not shown before the second second.</summary>
sealed class FirstTimeAnswer() : Measure("frames", 120)
{
    protected override double Take()
    {
        using var campaign = new SavedCampaign();
        var game = campaign.Start();
        while (!game.ZvTime.IsClockTrustable)
        {
            Thread.Sleep(TimeSpan.FromSeconds(1 / 60.0));
            game.Step(1 / 60.0);
        }
        return game.ZvTime.FrameCount;
    }
}

/// <summary>A step in which nothing happens, online and in the middle of a stage.</summary>
sealed class QuietStepMemory() : Measure("bytes", 0)
{
    protected override double Take()
    {
        using var campaign = new SavedCampaign();
        var game = campaign.Game;
        game.WorldManager.World1.SwitchFocusTo();
        game.Outside.levelInFocus = game.WorldManager.World1.LastStage;
        for (var i = 0; i < 300; i++)
        {
            Thread.Sleep(TimeSpan.FromMilliseconds(1));
            game.Step(0.016);
        }
        return Bytes(() => game.Step(0.001));
    }
}
