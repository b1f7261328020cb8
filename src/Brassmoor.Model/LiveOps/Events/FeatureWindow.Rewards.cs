namespace Brassmoor.Model;

/// <summary>What the player gets for the event, once, when it is over.</summary>
public sealed partial class FeatureWindow
{
    bool isInSave;

    public bool HasEarnedRewards => RewardsTable is { RewardTiersEarned: > 0 };

    /// <summary>Ranks may change until the end, and what he did last may still be on its way.</summary>
    public bool HasClaimableRewards => HasEarnedRewards && !HasClaimedRewards && (!HasEnded || hasFinalResults);

    /// <summary>Nothing more can come of it.</summary>
    internal bool IsOver => IsGone || HasClaimedRewards || (HasEnded && IsReady && !HasEarnedRewards && (hasFinalResults || SaveData.ca == 0));

    /// <summary>Something of it has to outlast this start.</summary>
    internal bool IsWorthKeeping =>
        !IsGone && (HasClaimedRewards || ((HasSeenAssetBundle || HasSeenEventStart || HasEverDownloadedAssetBundle || SaveData.ca > 0) && !IsOver));

    /// <summary>Gives him all that he has earned, the best first. Each tier is a delivery of its own.</summary>
    public void ClaimRewards()
    {
        if (!HasEnded || !HasClaimableRewards)
        {
            Game.Server.SendGenericMessage("Cannot claim the rewards of an event", $"{InternalName}, claimed: {HasClaimedRewards}");
            return;
        }
        foreach (var tier in RewardsTable!.RankRewardTiers.Reverse<RewardTier>().Concat(RewardsTable.AchievementRewardTiers.Reverse()))
            if (tier.IsEarned && tier.Rewards.Count > 0)
                new RewardPackage(Game, tier.Rewards).Deliver();
        HasClaimedRewards = true;
        Game.Player.IsDirty = true;
    }

    /// <summary>
    /// Somebody asked for it, such as a purchase that was made there. Once it is over and the player's save does not name it any more, he has
    /// had all that it gives.
    /// </summary>
    internal void HandleAnswer(FeatureWindowDefinition told)
    {
        var isNew = definition == null;
        SetDefinition(told);
        HasClaimedRewards |= isNew && !isInSave && HasEnded;
    }

    internal FeatureWindowRowSubcontainer SaveRow() => new()
    {
        id = Id,
        hsab = HasSeenAssetBundle,
        hses = HasSeenEventStart,
        hcr = HasClaimedRewards,
        hdab = HasEverDownloadedAssetBundle,
        rec = World == null ? unsent : World.Saver.Pack() ? SaveData : null,
    };

    internal void LoadRow(FeatureWindowRowSubcontainer row)
    {
        (isInSave, unsent) = (true, row.rec);
        (HasSeenAssetBundle, HasSeenEventStart, HasClaimedRewards, HasEverDownloadedAssetBundle) = (row.hsab, row.hses, row.hcr, row.hdab);
    }
}
