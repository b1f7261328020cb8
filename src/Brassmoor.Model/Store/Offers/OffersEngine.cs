namespace Brassmoor.Model;

/// <summary>
/// Decides when the player finds an offer: now and then when he comes to the map, and once each for what helps a beginner.
/// It throws dice of its own, so that the game runs the same with offers and without.
/// </summary>
public sealed partial class OffersEngine(GameState game)
{
    const int OfferMinutes = 720, StarterMinutes = 1440;
    const int MinutesAfterPurchase = 720, MinutesAfterUnlock = 60, MinutesAfterExpiration = 10;
    const int StageOfFirstOffer = 6, StageOfFirstOfferAfterPrologue = 4, StageOfSecondOffer = 10;

    public readonly GameState Game = game;

    readonly Rand rand = new(game.Surroundings.Seed);
    readonly OffersEngineV1 olderRules = new(game);

    /// <summary>The player has come, and nobody knew yet how late it is, or what there is to sell.</summary>
    bool isArrivalMissed;

    /// <summary>There is a store that can sell something.</summary>
    public bool IsIapAvailable => Game.StoreConfig.IsInitialized;

    /// <summary>The makers want to see how it was before.</summary>
    internal bool UsesOlderRules => !Game.ABTestManager.Get<ABTest_OffersEngine>().UseNewOffersEngine;

    MonetizationSubcontainer Pace => Game.MonetizationService.SaveData;

    /// <summary>The player comes to the map, or back to it after the game was in the background.</summary>
    public void HandleLoadWorldMap(World world)
    {
        isArrivalMissed = !CanOffer;
        if (isArrivalMissed)
            return;
        ExpireTimedOffers(world, isWatched: true);
        UnlockMissedStarterPack();
        if (!UsesOlderRules && !world.IsTutorialWorld && ShouldUnlockTimedOffer && ChooseTimedOffer(world) is { } offer)
            Game.StoreConfig.Unlock(offer);
        Game.StoreConfig.RefreshActiveOffers();
        if (UsesPopups)
            PopUpAnOffer(isArriving: true);
    }

    /// <summary>A stage of the story opens, or an event's that nobody has reached before.</summary>
    public void HandleStageUnlock(LevelState stage)
    {
        UnlockStarters(stage);
        Game.StoreConfig.RefreshActiveOffers();
    }

    /// <summary>It was paid for.</summary>
    public void HandlePurchase(IapPromo promo, int worldId)
    {
        foreach (var offer in Game.StoreConfig.AllOffers.Where(offer => offer.Promo == promo).ToList())
            offer.HandlePurchase();
        Pace.i = 0;
        if (Game.WorldManager.TryGetValue(worldId) is { } world && world.offersData.pid == promo.Id)
            world.RemoveStageBasedOffer();
        Game.StoreConfig.RefreshActiveOffers();
    }

    internal void Step()
    {
        Game.MonetizationService.Step();
        if (Game.Outside is not { isMapInFocus: true, worldInFocus: { } world })
        {
            isArrivalMissed = false;
            return;
        }
        ExpireTimedOffers(world, Game.Outside.isMapQuiet || UsesPopups);
        if (!CanOffer)
            return;
        if (isArrivalMissed)
            HandleLoadWorldMap(world);
        if (UsesOlderRules)
            olderRules.UpdateWorld(world);
        if (UsesPopups && Game.Outside.isMapQuiet)
            PopUpAnOffer(isArriving: false);
    }

    /// <summary>
    /// Ends what is over. Under the player's eyes nothing vanishes: while he looks at the map, an offer for its world says that its time is up.
    /// </summary>
    void ExpireTimedOffers(World world, bool isWatched)
    {
        var isAnyOver = false;
        for (var i = Game.StoreConfig.TimedOffers.Count - 1; i >= 0; i--)
            if (Game.StoreConfig.TimedOffers[i] is { IsExpired: true } offer && !(isWatched && offer.WorldId == world.Id))
            {
                offer.Expire("expire");
                isAnyOver = true;
            }
        if (isAnyOver)
            Game.StoreConfig.RefreshActiveOffers();
    }

    bool CanOffer => IsIapAvailable && Game.ZvTime.IsClockTrustable;

    /// <summary>One at a time, later two, and never soon after another one or after a purchase.</summary>
    bool ShouldUnlockTimedOffer => MaxTimedOffers > Game.StoreConfig.TimedOffers.Count
        && MinutesSince(Game.UserPurchaseHistory.LastPurchaseMs) > MinutesAfterPurchase
        && MinutesSince(Pace.lou) > MinutesAfterUnlock
        && MinutesSince(Pace.loe) > MinutesAfterExpiration;

    int MaxTimedOffers => Game.Player.HighestUnlockedStageId switch
    {
        >= StageOfSecondOffer => 2,
        >= StageOfFirstOffer => 1,
        >= StageOfFirstOfferAfterPrologue when Game.WorldManager.World1.UsesPrologue => 1,
        _ => 0,
    };

    bool HasEverPurchased => Game.UserPurchaseHistory.HasEverPurchased;

    /// <summary>What lies ahead was written down by a clock that went wrong: it counts as long ago.</summary>
    long MinutesSince(long ms) => ms > Game.ZvTime.NowMs ? long.MaxValue : Game.ZvTime.MinutesSinceUnixTime(ms);
}
