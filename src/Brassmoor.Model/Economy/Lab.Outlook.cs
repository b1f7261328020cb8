namespace Brassmoor.Model;

/// <summary>What is left to research.</summary>
public abstract partial class Lab
{
    /// <summary>Whether a shop that the player knows can go on in an open track.</summary>
    public bool HasResearchLeftForUnlockedShops => NextTiers(onlyDiscovered: true).Any();

    public bool HasResearchLeftForAnyShops => NextTiers(onlyDiscovered: false).Any();

    /// <summary>How long until there is so much science, as long as the lab runs.</summary>
    public long MsUntilScience(long science)
    {
        var ticks = (science - Science + SciencePerTick - 1) / SciencePerTick;
        return ticks < 1 ? 0 : MsRemainingInRun + ((ticks - 1) * ScienceTickTimeMs);
    }

    /// <summary>The stage whose end opens a track; null when none does.</summary>
    public LevelState? StageThatOpensTrack(int index) => world.areas.SelectMany(area => area.stages).FirstOrDefault(stage =>
        stage.CompletionRewards?.Exists(reward => reward is RewardLabResearchLevels track && track.trackIndex == index) == true);

    /// <summary>The hint above the research; with a call to act when the research stands right below it.</summary>
    public string TextForWhatToDoNext(bool addCTA)
    {
        if (IsLocked || HasResearchLeftForUnlockedShops)
        {
            return Loc.S(addCTA
                ? "Research permanent improvements to your shops!\n\nSelect an improvement below."
                : "Research permanent improvements to your shops!");
        }
        if (HasResearchLeftForAnyShops)
        {
            return Loc.S(AreAllTracksUnlocked
                ? "Unlock more shops to research more improvements!"
                : "Level up the Lab or unlock new shops to research more improvements!");
        }
        if (!AreAllTracksUnlocked)
            return Loc.S("Level up the Lab to research more improvements!");
        return Loc.S(addCTA
            ? "You have researched all of the shop improvements available here.\n\nGood job!"
            : "You have researched all of the shop improvements available here.");
    }

    /// <summary>How many next tiers so much science buys, the cheapest first; each track of a shop counts once.</summary>
    public int NumUpgradesPurchasableWithScience(long scienceLeft) =>
        NextTiers(onlyDiscovered: true).Select(tier => tier.scienceCost).Order().TakeWhile(cost => (scienceLeft -= cost) >= 0).Count();

    /// <summary>Which of a number of badges, from plain to splendid, a shop wears that has so many tiers; -1 = none.</summary>
    public int BadgeIndexForShopAtLevel(int shopId, int level, int numBadges) =>
        level < 1 ? -1 : (int)((numBadges - 1) * Math.Min(1, (float)level / TotalTrackTiersAvailableForShop(shopId)));

    /// <summary>The type that a track has for all shops; None when they differ.</summary>
    public LabTrackType LabTrackTypeAtTrackIndexIfSameForAllShops(int trackIndex)
    {
        var types = research.Values.Select(shop => shop.Tracks[trackIndex].LabTrackType).Distinct().ToList();
        return types.Count == 1 ? types[0] : LabTrackType.None;
    }

    IEnumerable<LabTrackTier> NextTiers(bool onlyDiscovered) =>
        from shop in world.shopManager.AllConfigs
        where shop.IsDiscovered || !onlyDiscovered
        from index in Enumerable.Range(0, NumTracks)
        where IsTrackIndexUnlocked(index)
        select NextLabTrackTierForShop(shop.id, index) into tier
        where tier != null
        select tier;
}
