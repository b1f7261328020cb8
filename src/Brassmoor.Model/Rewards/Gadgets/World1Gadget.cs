namespace Brassmoor.Model;

/// <summary>A gadget that helps every shop of world 1. Earned and bought levels count together, and three can be bought.</summary>
public abstract class World1Gadget(GameState game) : Gadget(game)
{
    /// <summary>Levels beyond this one change nothing more.</summary>
    public const int MaxLevel = 5;

    public int Level => Math.Min(earnedLevels + purchasedLevels, MaxLevel);

    /// <summary>The stage of world 1 that brings it.</summary>
    public abstract int UnlockStageId { get; }

    /// <summary>What its three bought levels are in the store; the others follow the first.</summary>
    public abstract StoreProductId FirstProductId { get; }

    /// <summary>Their prices in gems.</summary>
    public abstract IReadOnlyList<int> UpgradeCosts { get; }

    /// <summary>What a level adds, in percent, as its name tells it.</summary>
    public abstract int BonusPercentAtLevel(int level);

    /// <summary>"Coin Bonus +20%", on a store card.</summary>
    public abstract string GetUpgradeName(int percent);

    /// <summary>What a bought level will do.</summary>
    public abstract string GetUpgradeDescription(int percent);

    /// <summary>What a new level does.</summary>
    public abstract string GetLevelUpDescription(int percent);

    protected World World1 => Game.WorldManager.World1;

    /// <summary>Its name with what the level adds: "Ruvezo Ruda +10%".</summary>
    public string GetNameWithLevel(bool richText, int level) => level <= 1
        ? GetName(richText)
        : RichText.ColorIf($"{Loc.S(Name)} {Loc.S("+%1%", BonusPercentAtLevel(level))}", richText, ZvColor.colorQualityLegendary);

    public string GetNameWithLevel(bool richText) => GetNameWithLevel(richText, Level);

    /// <summary>The bonus of the shops may have changed.</summary>
    public void HandleTierChange()
    {
        World1.RefreshBonuses();
        World1.IsDirty = true;
    }

    protected override void ChangeLevel(Action change)
    {
        change();
        HandleTierChange();
    }
}
