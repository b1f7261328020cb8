using Brassmoor.Model;

namespace Brassmoor.Game;

// What needs a tap, and what needs it most.
public sealed partial class TapPromptScript
{
    /// <summary>Upgrades that the player has seen in the list, and left there.</summary>
    int numUpgradesIgnored;
    int levelUps;
    LevelState? watched;

    /// <summary>The stage on the map that waits for its player, also for one who has left it before he saw how it ended.</summary>
    LevelState? NextStage => Outside.worldInFocus is { } world && (world.IsTutorialWorld || world.HighestStageUnlockAnimated is >= 1 and <= 9)
        ? world.Stage(world.HighestStageUnlockAnimated) : null;

    bool DoesLocationNeedTapped(TapLocation location) => location.Type switch
    {
        TapLocationType.HighestStageUnlocked =>
            Sheet == null && Outside.isMapInFocus && NextStage is { Status: not StageStatus.Locked, IsEndingAcknowledged: false },
        TapLocationType.BuyUpgrades => IsIdle(Sheet) && CanBuy,
        TapLocationType.CloseSheet => IsIdle(Sheet) && !CanBuy,
        _ => Sheet == null && !this.Town.Stage.IsSelectingBuildingForBoost
            && Outside.levelInFocus is { Status: StageStatus.Playing } stage && DoesStageNeedTapped(stage, location),
    };

    bool CanBuy => Sheet is UpgradesDialogScript { ButtonToBuy: not null };

    /// <summary>It is up, and nothing in it has just been tapped.</summary>
    bool IsIdle(BaseDialogScript? dialog) => dialog is { State: BaseDialogAnimationState.Up } && this.Town.GUI.LastTapFrame < Screen!.FrameNumber;

    bool DoesStageNeedTapped(LevelState stage, TapLocation location)
    {
        if (location.Type == TapLocationType.Upgrades)
            return stage.area.claimableManager.NumUpgradesClaimable > numUpgradesIgnored && !stage.HasFinishedUpgrading;
        if (!stage.IsShopIndexRunnable(location.Shop))
            return false;
        var shop = stage.shopStates[location.Shop];
        return location.Type == TapLocationType.RunShop
            ? shop is { IsShopStopped: true, currentLevel: > 0 } && !this.Town.Stage.Shops[location.Shop].IsShowingDetails
            : shop.currentLevel < shop.EndLevelForStageId(stage.id) && shop.LevelUpCost <= stage.area.Coins;
    }

    /// <summary>The longest run first; before that the cheapest level, before that an upgrade, and before all a shop that is not open yet.</summary>
    double TapPriorityPoints(TapLocation location)
    {
        var highest = Game.Player.HighestUnlockedStageId;
        var shop = location.Type is TapLocationType.RunShop or TapLocationType.LevelUpShop ? Outside.levelInFocus!.shopStates[location.Shop] : null;
        return location.Type switch
        {
            TapLocationType.RunShop => shop!.RunTimeMs / 1000,
            TapLocationType.LevelUpShop => shop!.currentLevel == 0 ? double.MaxValue : highest <= 6 ? 1e15 - shop.LevelUpCost : 0,
            TapLocationType.Upgrades => double.MaxValue / 2,
            _ => 1,
        };
    }

    TapLocation? HighestPriorityTap()
    {
        var (best, points, highest) = ((TapLocation?)null, 0.0, Game.Player.HighestUnlockedStageId);
        for (var i = 0; i < tapLocations.Length; i++)
        {
            var location = tapLocations[i];
            if (waited[i] <= location.Delay(highest, IsPrologue))
                continue;
            var own = TapPriorityPoints(location);
            if (own > points)
                (best, points) = (location, own);
        }
        return best;
    }

    /// <summary>Whoever has just bought a level knows how.</summary>
    void ForgetLevelUpsAfterOne()
    {
        var stage = Outside.levelInFocus;
        if (stage != watched)
            (watched, numUpgradesIgnored) = (stage, 0);
        var bought = stage?.ShopLevelUpsCompleted ?? 0;
        if (bought == levelUps)
            return;
        levelUps = bought;
        if (CurrentTapPromptLocation is { Type: TapLocationType.LevelUpShop })
            RemoveTapPrompt();
        for (var i = 0; i < tapLocations.Length; i++)
            if (tapLocations[i].Type == TapLocationType.LevelUpShop)
                waited[i] = 0;
    }
}
