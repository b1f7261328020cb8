namespace Brassmoor.Model;

public sealed partial class Claimable
{
    /// <summary>Gives it to the player, who pays its coins unless it is forced on him. False: he may not have it yet.</summary>
    public bool Claim(bool force = false)
    {
        if (!force && !IsClaimable && !IsEarnedAchievement)
        {
            Game.Server.SendGenericMessage($"Claiming unlockable without meeting requirements: {id}");
            return false;
        }
        Own();
        area.RefreshImprovements();
        GiveReward();
        area.claimableManager.Refresh();
        if (IsCoinBased && !force)
            area.SubtractCoins(coinCost);
        area.EndlessStage?.SeeIfLevelComplete();
        UnlockStage?.SetOwnsAllUnlockablesIfNecessary();
        world.IsDirty = true;
        return true;
    }

    /// <summary>The game has moved on; an achievement that is met now waits to be shown.</summary>
    public void UpdateProgress()
    {
        if (IsEarnedAchievement && !AchievementClaimer.QueuedForClaimable(this))
            Game.TutorialManager.Activate(new AchievementClaimer(this));
    }

    /// <summary>Takes it back. The area's shops have to be told after the last one.</summary>
    internal void Unclaim()
    {
        if (isAchievement || !IsClaimed)
            return;
        UnlockStage?.SplitOwnership();
        area.ownedClaimableIds.Remove(id);
        world.HandleUnclaimUpgrade(this);
    }

    bool IsEarnedAchievement => isAchievement && !IsClaimed && requirement is { IsMet: true };

    void Own()
    {
        if (isAchievement)
        {
            world.UnlockAchievement(this);
            return;
        }
        area.ownedClaimableIds.Add(id);
        world.HandleClaimUpgrade(this);
    }

    void GiveReward()
    {
        if (reward == null)
            return;
        if (isAchievement)
        {
            new RewardPackage(Game, reward).Claim(); // one that fails is reported, and the achievement stays
            return;
        }
        var package = reward.CreateRewardPackage();
        package.shouldAnimateGemFlyouts = false;
        package.worldId = world.Id;
        package.Deliver();
    }
}
