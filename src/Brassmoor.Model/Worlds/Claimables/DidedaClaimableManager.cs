namespace Brassmoor.Model;

/// <summary>Finds quickly what can be claimed in an area, and tells goals of what brings them nearer.</summary>
public sealed class DidedaClaimableManager(Area area)
{
    readonly Area area = area;
    readonly Dictionary<ClaimablesManagerEventType, List<Claimable>> claimablesForEvent = [];

    /// <summary>The area's list is claimed from its start through this index; -1 = the first one is not.</summary>
    public int ownsEverythingThroughIndex { get; private set; } = -1;

    public int NumUpgradesClaimable => area.claimables.Count(c => c.IsClaimable);

    public Claimable? NextUpgrade => Next(c => true);
    public Claimable? NextCoinBasedUpgrade => Next(c => c is { IsClaimed: false, IsCoinBased: true });
    public Claimable? NextUnlockedCoinBasedUpgrade => Next(c => c is { IsClaimed: false, IsCoinBased: true, IsUnlocked: true });
    public Claimable? NextNonCoinBasedUpgrade => Next(c => c is { IsClaimed: false, IsCoinBased: false });

    IEnumerable<Claimable> Rest => area.claimables.Skip(ownsEverythingThroughIndex + 1);

    // The stage asks for it in every frame.
    Claimable? Next(Predicate<Claimable> isWanted) =>
        area.claimables.FindIndex(ownsEverythingThroughIndex + 1, isWanted) is >= 0 and var index ? area.claimables[index] : null;

    /// <summary>How many upgrades so many coins buy, in the order of the list; too dear ones are left out.</summary>
    public int CalculateNumUpgradesPurchasableWithCoins(double coins)
    {
        var count = 0;
        foreach (var upgrade in Rest.Where(c => c is { IsUnlocked: true, IsClaimed: false, IsCoinBased: true }))
        {
            if (upgrade.coinCost > coins)
                continue;
            coins -= upgrade.coinCost;
            count++;
        }
        return count;
    }

    /// <summary>
    /// The place of the next upgrade that can be claimed along with others: what brings a reward is left for the player to take himself.
    /// -1 when there is nothing more before the first locked one.
    /// </summary>
    public int NextToBuy(int from = 0)
    {
        for (var i = from; i < area.claimables.Count; i++)
        {
            var claimable = area.claimables[i];
            if (claimable.isAchievement || claimable.IsClaimed)
                continue;
            if (!claimable.IsUnlocked)
                break;
            if (claimable is { IsClaimable: true, reward: null })
                return i;
        }
        return -1;
    }

    /// <summary>Something happened that may meet goals.</summary>
    public void ReportEvent(ClaimablesManagerEventType type)
    {
        var concerned = type == ClaimablesManagerEventType.All ? area.claimablesWithNonCoinRequirements : claimablesForEvent.GetValueOrDefault(type);
        foreach (var claimable in concerned ?? [])
            claimable.UpdateProgress();
    }

    internal void Ingest(Claimable claimable)
    {
        if (claimable.requirement is not { } requirement)
            return;
        var type = EventFor(requirement.type);
        if (!claimablesForEvent.TryGetValue(type, out var list))
            claimablesForEvent[type] = list = [];
        list.Add(claimable);
    }

    /// <summary>Looks again how far everything is claimed.</summary>
    internal void Refresh()
    {
        var open = area.claimables.FindIndex(c => !c.IsClaimed);
        ownsEverythingThroughIndex = (open >= 0 ? open : area.claimables.Count) - 1;
    }

    static ClaimablesManagerEventType EventFor(ZoneGoalRequirementType type) => type switch
    {
        ZoneGoalRequirementType.BeatStage => ClaimablesManagerEventType.BeatStage,
        ZoneGoalRequirementType.UnlockShopBoosts => ClaimablesManagerEventType.UnlockShopBoosts,
        ZoneGoalRequirementType.UnlockTimeWarps => ClaimablesManagerEventType.UnlockTimeWarps,
        ZoneGoalRequirementType.TotalLevelUps or ZoneGoalRequirementType.AllShopsAtLevel => ClaimablesManagerEventType.ShopLevelup,
    };
}
