namespace Brassmoor.Model;

/// <summary>
/// The upgrades of the stage. While some are missing, the area keeps the ids of those the player owns; once he owns all, the
/// stage says so with a single flag.
/// </summary>
public sealed partial class LevelState
{
    public bool OwnsAllUnlockables { get; internal set; }

    /// <summary>One more was claimed: is that all of them?</summary>
    internal void SetOwnsAllUnlockablesIfNecessary()
    {
        OwnsAllUnlockables = claimables.TrueForAll(c => c.IsClaimed);
        if (OwnsAllUnlockables)
            area.ownedClaimableIds.ExceptWith(claimables.Select(c => c.id));
    }

    /// <summary>One is about to be taken back: the area keeps the others again.</summary>
    internal void SplitOwnership()
    {
        if (OwnsAllUnlockables)
            area.ownedClaimableIds.UnionWith(claimables.Where(c => !c.isAchievement).Select(c => c.id));
        OwnsAllUnlockables = false;
    }
}
