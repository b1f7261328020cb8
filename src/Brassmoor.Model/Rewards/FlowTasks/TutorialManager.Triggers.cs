namespace Brassmoor.Model;

/// <summary>
/// Tasks that a stage of the campaign queues by their names: "Stage5_UnlockShopBoosts" when stage 5 unlocks,
/// "After_Stage8_StarterPack" when the player leaves stage 8 behind, "Replay_Stage4_..." in a replay.
/// </summary>
public sealed partial class TutorialManager
{
    static readonly FlowTaskKind[] kinds = Enum.GetValues<FlowTaskKind>();

    public void HandleStageUnlock(LevelState stage) => ActivateNamesake(stage, "");

    /// <summary>The player has seen how the stage ended.</summary>
    public void AcknowledgeStageCompletion(LevelState stage) => ActivateNamesake(stage, "After_");

    /// <summary>A new zone is announced when the player first gets there.</summary>
    public void HandleZoneUnlock(Zone zone)
    {
        if (zone.world.IsCampaign && !zone.world.IsTutorialWorld && zone.area.IsSagaRun)
            Activate(new UnlockNewZone(Game, zone.world.Id, zone.id));
    }

    void ActivateNamesake(LevelState stage, string when)
    {
        if (stage.world.IsEvent)
            return;
        var run = stage.world.IsTutorialWorld ? "Tutorial_" : stage.area.IsSagaRun ? "" : "Replay_";
        var name = $"{when}{run}Stage{stage.id}";
        foreach (var kind in kinds)
            if ($"{kind}_".StartsWith($"{name}_", StringComparison.Ordinal) && IsWanted(kind))
                ActivateNew(kind, cap: 1);
    }

    // Whoever has played the prologue knows how to open a shop.
    bool IsWanted(FlowTaskKind kind) =>
        kind != FlowTaskKind.Stage1_UnlockFirstShop || !Game.ABTestManager.Get<ABTest_Tutorials>().UseTutorialWorld;
}
