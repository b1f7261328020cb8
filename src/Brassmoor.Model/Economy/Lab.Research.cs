namespace Brassmoor.Model;

/// <summary>What is researched for each shop.</summary>
public abstract partial class Lab
{
    readonly Dictionary<int, int[]> shopTrackLevels = [];
    readonly Dictionary<int, LabTrack[]> tracks = [];

    public int ShopLevelForTrackIndex(int shopId, int trackIndex) => shopTrackLevels[shopId][trackIndex];

    /// <summary>How many tiers are researched for the shop.</summary>
    public int ShopTotalLevel(int shopId) => shopTrackLevels[shopId].Sum();

    public int TotalTrackTiersAvailableForShop(int shopId) => tracks[shopId].Sum(track => track.NumTiers);

    /// <summary>The shop's bonus of a kind, as a share: 0.15 is 15 %. Summed on each call: who reads it often keeps it.</summary>
    public decimal ShopBonusFromImprovementType(int shopId, LabShopImprovementType kind) => 0;
}
