using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>A stage as it is played. Its game runs, and the page sets it up as it wants to show it.</summary>
sealed class StagePage(GameState player, Action<GameScript, LevelState>? prepare = null) : Page(player)
{
    protected override void Opened()
    {
        var (town, world) = (this.Town, this.Town.Game.Outside.worldInFocus!);
        var stage = world.CurrentSagaLevel!;
        town.Game.Outside.isStartupComplete = true;
        if (prepare != null) town.Game.TutorialManager.Host = new Nobody();
        town.SwitchFocusToLevel(stage);
        if (prepare == null) return;
        prepare(town, stage);
        town.Stage.LoadStage(stage);
    }

    /// <summary>In the middle of the stage: some shops are well on their way, some have just opened.</summary>
    public static void Play(LevelState stage)
    {
        if (stage.Status == StageStatus.Ready) stage.StartLevel();
        for (var i = 0; i < stage.NumShops; i++)
        {
            var shop = stage.shopStates[i];
            var (start, end) = (shop.StartLevelForStageId(stage.id), shop.EndLevelForStageId(stage.id));
            shop.SetLevel(start + ((end - start) * (stage.NumShops - i) / stage.NumShops));
            shop.FillAndRunShop();
        }
        stage.area.SetCoins(stage.shopStates.Where(shop => shop.currentLevel < shop.EndLevelForStageId(stage.id)).Select(shop => shop.LevelUpCost).DefaultIfEmpty(1000).Average(), inFocus: true);
    }

    /// <summary>Whoever came here by a short cut has much to be told. Here nobody does.</summary>
    sealed class Nobody : IFlowTaskHost
    {
        bool IFlowTaskHost.IsReadyFor(FlowTask task) => false;
    }
}
