using System.Globalization;

namespace Brassmoor.Model;

/// <summary>The names in the content are these in small letters.</summary>
public enum LabTrackType { None, Speed, Coins, Energy, SpeedCoins, LevelupCost, TapRushImpact }

/// <summary>What research can do for a shop.</summary>
public enum LabShopImprovementType { Speed, Coins, Energy, LevelupCost, TapRushImpact }

/// <summary>A line of research: each tier costs science and replaces the bonus of the one before.</summary>
public sealed partial class LabTrack
{
    public string type = "";
    public LabTrackTier[] tiers = [];

    public int NumTiers => tiers.Length;

    /// <summary>The tier that a shop of this level owns; level 0 owns none.</summary>
    public LabTrackTier TierForLevel(int level) => tiers[level - 1];

    /// <summary>The tier that a shop of this level researches next.</summary>
    public LabTrackTier NextTierForLevel(int level) => tiers[level];

    public decimal BonusAtLevel(int level) => level < 1 ? 0 : TierForLevel(level).Bonus;
}

/// <summary>One step of a track.</summary>
public sealed class LabTrackTier
{
    public long scienceCost;
    public string bonus = ""; // a share: "0.05" is 5 %

    decimal? parsed;

    public decimal Bonus => parsed ??= decimal.Parse(bonus, CultureInfo.InvariantCulture);
}
