using Brassmoor.Game;
using Brassmoor.Model;
using Brassmoor.Tests.Worlds;

namespace Brassmoor.Tests.Persistence;

public sealed class OldSaveTests : IDisposable
{
    readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(10600, 28)]
    [InlineData(10890, 50)]
    [InlineData(21000, 100)]
    public void An_old_player_finds_his_town_as_he_left_it(int version, int stageId)
    {
        new OldPlayer(version).Save(folder.FullPath);
        var game = Start();
        var stage = game.WorldManager.GetSagaLevelState(game.Player.HighestUnlockedStageId)!;
        Assert.Equal((stageId, StageStatus.Playing, 123456.5), (stage.id, stage.Status, stage.area.Coins));
        Assert.True(stage.IsActive);
        Assert.False(File.Exists(folder["player.dat"]));
        Assert.True(File.Exists(folder["set-aside/player-1.dat"]));
    }

    GameState Start()
    {
        using var storage = new GameStorageManager(folder.FullPath);
        return GameState.Load(new() { Content = ContentFolder.Shipped, Storage = storage, Machine = new StandingClock() });
    }
}
