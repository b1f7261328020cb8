using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Reminds whoever plays the first area again of the warps, at the moment when one would pay for the great upgrade.</summary>
sealed class Replay_Stage4_TimeWarpsTutorial : TimeWarpLesson
{
    Area FirstArea => Game.WorldManager.World1.FirstArea;

    public override bool ShouldDeactivate => Task.tutorialStep > 0 || !FirstArea.IsInProgress || FirstArea.currentStage is { id: > 4 };

    /// <summary>It waits here and not on its turn: others must not wait for it.</summary>
    public override bool HasSomethingToDo => IsPlayingStage(4) && (HasBegun || !Task.isFirstFrame || IsWorthIt);

    bool IsWorthIt => Outside.levelInFocus is { Status: StageStatus.Playing } stage && !Town.Stage.IsSelectingBuildingForBoost
        && ForcedClaimable is { IsClaimed: false } upgrade
        && upgrade.coinCost <= Coins + stage.CoinsPerSecond * BoostManager.TimeWarpSeconds(BoostType.TimeWarp1);

    public override void TakeAction()
    {
        if (Task.blockStep == 0)
            PointAtTimeWarps();
        else if (HasSeenTimeWarps())
            End();
    }
}
