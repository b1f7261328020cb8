using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What a new place on the screen brings with it.</summary>
public sealed partial class TutorialScript
{
    /// <summary>The map is about to appear. The story of a world may begin elsewhere.</summary>
    public static void PrepareMap(World world)
    {
        if (Opening(world) is { } opening)
            world.Game.TutorialManager.ActivateNew(opening, cap: 1);
    }

    /// <summary>The map has faded in.</summary>
    public void HandleMapInFocus(World world)
    {
        var queue = world.Game.TutorialManager;
        if (world.StageToUnlock != null)
            queue.ActivateNew(FlowTaskKind.StageUnlocker, cap: 1);
        // Also when the game was closed between the map and the first stage: nothing else would lead there.
        if (world is World1 { UsesPrologue: false, HighestStageBeat: 0, FirstStage.Status: StageStatus.Locked or StageStatus.Ready })
            queue.ActivateNew(FlowTaskKind.StageEnterer, cap: 1);
    }

    /// <summary>A stage has faded in.</summary>
    public void HandleStageInFocus(LevelState stage)
    {
        var queue = stage.Game.TutorialManager;
        if (stage.world.IsCampaign && stage.area.EndlessStage != null)
            queue.ActivateNew(FlowTaskKind.SagaDidedaEnder, cap: 1);
        if (stage.IsTimed)
            queue.ActivateNew(FlowTaskKind.TimedStageEnder, cap: 1);
        if (stage.Status is StageStatus.Playing or StageStatus.Expired)
            stage.numVisitsThisRun++;
        if (stage.Status != StageStatus.Ready)
            return;
        stage.world.narrationManager.HandleSwitchFocusToReadyStage(stage);
        queue.ActivateNew(FlowTaskKind.StageStarter, cap: 1);
    }

    /// <summary>How the story of a world begins when none of its stages has opened yet.</summary>
    static FlowTaskKind? Opening(World world) => world switch
    {
        { HighestStageUnlockAnimated: > 0 } => null,
        TutorialWorld => FlowTaskKind.UnlockTutorialWorld,
        World1 { UsesPrologue: true } => FlowTaskKind.UnlockChapter1,
        World1 => FlowTaskKind.FirstLaunch,
        _ => null,
    };
}
