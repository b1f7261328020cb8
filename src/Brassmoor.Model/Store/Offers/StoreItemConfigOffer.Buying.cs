namespace Brassmoor.Model;

/// <summary>How an offer is bought, and ends. It sells once, however long a card still shows it.</summary>
public sealed partial class StoreItemConfigOffer
{
    /// <summary>It was bought.</summary>
    public bool IsSold { get; private set; }

    /// <summary>It was bought, or the player has no more use for it: he has got meanwhile what one can have only once, or the live event is over.</summary>
    public bool IsGone => IsSold || !ShouldBePurchasableInStore || World is null or { IsEvent: true, IsJoinedToEvent: false };

    /// <summary>Buys it. What costs gems is the player's at once; what costs money, as soon as it is paid.</summary>
    public void Purchase()
    {
        if (IsGone)
            return;
        if (Promo is IapPromo promo)
            Game.PurchaseService.InitiatePurchase(promo, WorldId);
        else if (Game.Inventory.SpendGems(GemCost, GemSinkType.GemSinkPromo))
            HandleGemPurchase();
        else
            Game.Server.SendGenericMessage("ClickButtonPurchase when not enough gems", $"{Promo.InternalName}: {GemCost}, {Game.Inventory.gems}");
    }

    /// <summary>The player looks at it by itself.</summary>
    public void HandleView()
    {
        Game.Audience.OfferReported(this, "view");
        if (!Game.ZvTime.IsClockTrustable)
            return;
        LastPopupTimeMs = Game.ZvTime.NowMs;
        if (OfferType == OfferType.IapStageBased)
            World?.offersData.lpms = LastPopupTimeMs;
        Game.Player.IsDirty = true;
    }

    /// <summary>It is paid. The offer goes; its goods are the payer's to deliver.</summary>
    internal void HandlePurchase()
    {
        IsSold = true;
        Game.Audience.OfferReported(this, "purchase");
        Remove();
    }

    /// <summary>The player lets its last chance go.</summary>
    public void MissOut()
    {
        Expire("expire");
        Game.StoreConfig.RefreshActiveOffers();
    }

    /// <summary>It ends without being bought: "expire", or "expired_reward" when the player has no more use for it.</summary>
    internal void Expire(string reason)
    {
        Game.Audience.OfferReported(this, reason);
        if (OfferType is not (OfferType.IapStageBased or OfferType.IapSession))
            Game.MonetizationService.SaveData.loe = Game.ZvTime.NowMs;
        Remove();
    }

    void Remove()
    {
        Game.StoreConfig.Remove(this);
        Game.Player.IsDirty = true;
        if (World is { } world && (world.IsCampaign || world.IsInFocus))
            world.IsDirty = true;
    }

    void HandleGemPurchase()
    {
        HandlePurchase();
        if (Game.ZvTime.IsClockTrustable)
            Game.MonetizationService.SaveData.loe = Game.ZvTime.NowMs;
        foreach (var kind in Analytics.CountedKinds)
            Game.Analytics.GemsSunkOn(kind) += (int)((double)Promo.Contents.GemValue(kind) / Promo.Contents.TotalGemValue * GemCost);
        RewardPackage bought = new(Game, Rewards) { dialogTitle = Loc.S("You got:"), nameThingFound = RichText.Legendary(Name), wasFree = false };
        bought.ClaimAndOpenThingFound();
        Game.StoreConfig.RefreshActiveOffers();
    }
}
