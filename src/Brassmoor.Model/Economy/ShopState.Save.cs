namespace Brassmoor.Model;

/// <summary>
/// A save keeps the shop's level as a share of what the current stage wants, so that a stage which the content made longer
/// or shorter is still as far done as before.
/// </summary>
public sealed partial class ShopState
{
    internal DidedaShopDataSubcontainer Save() => new() { id = shopId, rsms = runStartMs, esms = robotStopMs, l = ShareOfStage };

    internal void Load(DidedaShopDataSubcontainer saved)
    {
        LoadRun(saved.rsms, saved.esms);
        if (!IsInCurrentStage)
            return;
        var (start, end) = RangeInCurrentStage;
        SetLevel(Math.Clamp(start + (int)Math.Round(saved.l * (end - start)), start, end));
    }

    /// <summary>A live event keeps the level itself: its stages stay as they are.</summary>
    internal void Load(EventWorldRunShopData saved)
    {
        LoadRun(saved.rs, saved.es);
        SetLevel(Math.Clamp(saved.l, startLevel, endLevel));
    }

    float ShareOfStage
    {
        get
        {
            var (start, end) = RangeInCurrentStage;
            return IsInCurrentStage && start != end ? (currentLevel - start) / (float)(end - start) : 0;
        }
    }

    bool IsInCurrentStage => area.currentStage?.shopStates.Contains(this) == true;

    (int Start, int End) RangeInCurrentStage => area.currentStage is { } stage
        ? (StartLevelForStageId(stage.id), EndLevelForStageId(stage.id))
        : (0, 0);
}
