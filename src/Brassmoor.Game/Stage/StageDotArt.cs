using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Finds the picture that tells how a stage stands.</summary>
public static class StageDotArt
{
    public static Picture For(LevelState stage) => Find(stage.world, StateOf(stage));

    /// <summary>What stands on it. The endless stage of an area lies where its last one was.</summary>
    public static LocText NumberOn(LevelState stage) =>
        new(() => stage.HasCustomName ? stage.StageName : $"{(stage.IsEndless ? stage.area.LastStage : stage).StageNumber}");

    /// <summary>A dot by its state, such as "current_crown". A world without dots of its own borrows those of World 1.</summary>
    public static Picture Find(World? world, string state)
    {
        var path = $"/stageDots/stage_dot_{state}.png";
        return world?.Find(path) ?? Pictures.Find("world1", path)!;
    }

    /// <summary>How a stage stands, such as "locked_timed". A clock ticks only until it is beaten for the first time.</summary>
    public static string StateOf(LevelState stage)
    {
        var (area, timed) = (stage.area, stage.IsTimed ? "_timed" : "");
        if (area.IsUnlocked && !area.IsInProgress)
            return stage == area.LastStage ? "complete_crown" : "complete" + timed;
        if (area.IsLocked || stage.IsLocked)
            return "locked" + timed;
        if (stage == area.currentStage)
            return stage.IsEndless ? "current_crown" : "current" + timed;
        if (stage.IsBeat)
            return "beat" + timed;
        stage.Game.Server.SendGenericMessage($"Unexpected stage state found in GetStageDotForStage: {stage.id} for worldId: {stage.world.Id}, status: "
            + $"{stage.Status}");
        return "locked" + timed;
    }
}
