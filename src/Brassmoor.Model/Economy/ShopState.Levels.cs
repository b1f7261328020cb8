namespace Brassmoor.Model;

public sealed partial class ShopState
{
    /// <summary>What each level costs, from <see cref="startLevel"/> on.</summary>
    public readonly List<double> upgradeCosts = [];

    /// <summary>The level at which each stage of the area begins and is done; the endless stage comes last.</summary>
    readonly int[] startLevels = new int[area.NumStages + 1];
    readonly int[] endLevels = new int[area.NumStages + 1];

    /// <summary>Below 1 the shop is not open yet and earns nothing.</summary>
    public int currentLevel { get; private set; }

    /// <summary>The levels that the area has for the shop, over all its zones.</summary>
    public int startLevel { get; private set; } = int.MaxValue;
    public int endLevel { get; private set; }

    /// <summary>The price of the next level; the largest number when there is none.</summary>
    public double LevelUpCost => currentLevel >= endLevel ? double.MaxValue : CostOfLeaving(currentLevel);

    /// <summary>The coins a second that the next level brings, with its share of the next multiplication.</summary>
    public double GainOfNextLevel => currentLevel == 0
        ? RunCoins / RunTimeSec
        : CoinsPerSecond * ((1.0 / currentLevel) + (Math.Log(LevelUpMultiplier) / LevelUpsForMultiplier));

    /// <summary>After how many levels the shop's runs pay a multiple again.</summary>
    public int LevelUpsForNextFreeCoinMult => LevelUpsForMultiplier - (currentLevel % LevelUpsForMultiplier);

    public double LevelUpMultiplier => zoneShopProperties.LevelUpMultiplier;
    public int LevelUpsForMultiplier => zoneShopProperties.LevelUpsForMultiplier;

    public int StartLevelForStageId(int stageId) => startLevels[area.IndexOfStage(stageId)];

    public int EndLevelForStageId(int stageId) => endLevels[area.IndexOfStage(stageId)];

    public bool ShouldShowInStageDialog(int stageId) => StartLevelForStageId(stageId) < EndLevelForStageId(stageId);

    /// <summary>What all levels up to the given one cost together; 0 when the shop cannot get there.</summary>
    public double LevelUpCostToReachShopLevel(int level)
    {
        var sum = 0.0;
        for (var i = currentLevel; i < level && level <= endLevel; i++)
            sum += CostOfLeaving(i);
        return sum;
    }

    /// <summary>Sets the level. A shop that stands above 0 counts as discovered from then on.</summary>
    public void SetLevel(int level)
    {
        config.isDiscovered |= level > 0;
        RefreshLevel(level);
    }

    /// <summary>Raises the level. Whoever calls it pays.</summary>
    public void LevelUp()
    {
        SetLevel(currentLevel + 1);
        world.IsDirty = true;
        area.claimableManager.ReportEvent(ClaimablesManagerEventType.ShopLevelup);
        area.currentStage?.SeeIfLevelComplete();
        world.HandleShopLevelup(this);
    }

    internal void SetLevelsOfStage(int stageId, int start, int end)
    {
        startLevels[area.IndexOfStage(stageId)] = start;
        endLevels[area.IndexOfStage(stageId)] = end;
    }

    double CostOfLeaving(int level) => upgradeCosts[level - startLevel] * (1 - config.LevelupCostReductionFromLab);
}
