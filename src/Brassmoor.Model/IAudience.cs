namespace Brassmoor.Model;

/// <summary>
/// What the rules report, at the very point where it happens. Narration, lessons, offers, analytics and screens listen;
/// every method has an empty body, so a listener writes only what it cares for.
/// </summary>
public interface IAudience
{
    /// <summary>The first area of a world opens for the first time.</summary>
    void WorldUnlocked(World world)
    {
    }

    /// <summary>A run through an area begins, in the story or as a replay.</summary>
    void AreaUnlocked(Area area)
    {
    }

    /// <summary>The last stage of an area was finished.</summary>
    void AreaCompleted(Area area)
    {
    }

    void ZoneUnlocked(Zone zone)
    {
    }

    void StageUnlocked(LevelState stage)
    {
    }

    void StageStarted(LevelState stage)
    {
    }

    /// <summary>A play is over: finished, expired or given up.</summary>
    void StageEnded(LevelState stage)
    {
    }

    /// <summary>The player has seen that he finished the stage. It does not count as beaten yet.</summary>
    void StageWon(LevelState stage)
    {
    }

    /// <summary>Runs of a shop on the screen were completed and paid.</summary>
    void RunsCompleted(ShopState shop, long runs, double coins)
    {
    }

    /// <summary>Much was earned while the player was away. It waits until the welcome is over.</summary>
    void CoinsWaiting(Area area)
    {
    }

    /// <summary>An advert was seen to its end.</summary>
    /// <param name="network">Who sent it.</param>
    void AdCompleted(AdPlacement placement, string network)
    {
    }

    /// <summary>The player has opened the page to which an advert leads.</summary>
    void AdClicked()
    {
    }

    /// <summary>A boost, warp or stage extension takes effect. Only boosts have a shop; what is not paid was a gift.</summary>
    void BoostUsed(BoostType type, ShopState? shop, bool isPaid)
    {
    }

    /// <summary>Ticks of a lab whose world is in focus were completed and paid.</summary>
    void LabTicksCompleted(Lab lab, long ticks)
    {
    }

    void GemsEarned(int gems)
    {
    }

    void GemsSpent(int gems, GemSinkType sinkType)
    {
    }

    void LabResearched(Lab lab, int shopId, int trackIndex)
    {
    }

    void AchievementUnlocked(Claimable claimable)
    {
    }

    /// <summary>The player has followed a lesson or a scene to its last word.</summary>
    void LessonEnded(FlowTaskKind lesson)
    {
    }

    /// <summary>The player has got something.</summary>
    void RewardClaimed(Reward reward)
    {
    }

    /// <summary>An offer has come, was looked at or bought, or has gone: "unlock", "view", "purchase", "expire", "expired_reward".</summary>
    void OfferReported(StoreItemConfigOffer offer, string what)
    {
    }

    /// <summary>Rewards were given at once, as after a purchase; whoever has a screen shows them.</summary>
    void ThingFound(RewardPackage package)
    {
    }

    /// <summary>The player wants to buy something for money. Whether he pays is still to be seen.</summary>
    void PurchaseInitiated(IapPromo promo, int worldId)
    {
    }

    /// <summary>The save files hold another game now: go on with <see cref="GameState.Reload"/>, this one is over.</summary>
    void HandlePlayerReplaced()
    {
    }

    /// <summary>An unexpected state was met and reported; the game went on.</summary>
    void HandleReport(GenericMessage message)
    {
    }

    /// <summary>Something is wrong with the saved game, and the player should know: show <c>trouble.Text()</c>.</summary>
    void HandleStorageTrouble(StorageTrouble trouble)
    {
    }
}
