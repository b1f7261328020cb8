namespace Brassmoor.Model;

/// <summary>From the payment to the goods, and on to the server's receipt.</summary>
public sealed partial class PurchaseService
{
    const string LabProduct = ".lab.";

    void HandleNextStep(UserPurchase purchase)
    {
        if (purchase.State == PurchaseState.Processed)
            Confirm(purchase);
        else if (purchase.State == PurchaseState.Created && Game.CampaignDataService.IsAllowedToSave && WorldOf(purchase) is { } world)
            Claim(purchase, world);
    }

    /// <summary>Where the player gets it: at home, if it was for a live event that is over. Null while the event's world is still to come.</summary>
    World? WorldOf(UserPurchase purchase)
    {
        var (world, home) = (Game.WorldManager.TryGetValue(purchase.WorldId), Game.WorldManager.World1);
        return WorldManager.FeatureWindowIdFromWorldId(purchase.WorldId) is not { } eventId ? world ?? home
            : Game.EventsService.FetchFeatureWindow(eventId) is { HasEnded: true } or { HasClaimedRewards: true } or { IsGone: true } ? home
            : world;
    }

    /// <summary>Gives the player what he has paid for. The save that has the goods also says so.</summary>
    void Claim(UserPurchase purchase, World world)
    {
        var promo = Game.Database.iapPromos.FindById(purchase.PromoId);
        var package = new RewardPackage(Game, RewardsOf(purchase, promo, world).Select(OrItsWorth))
        {
            dialogTitle = Loc.S("You got:"),
            nameThingFound = RichText.Legendary(promo != null ? Game.StoreConfig.NameOf(promo, world.Id)
                : Game.Database.FindByProductId(purchase.ProductId)?.Title ?? ""),
            wasFree = false,
        };
        if (package.rewards.Count == 0)
        {
            purchase.IsBusy = true;
            Game.Server.SendGenericMessage("A purchase with nothing in it", purchase.TransactionId);
            return;
        }
        purchase.State = PurchaseState.Processed;
        Given.Add(purchase.TransactionId);
        package.ClaimAndOpenThingFound();
        if (promo != null)
            Game.OffersEngine.HandlePurchase(promo, purchase.WorldId);
        else
            Game.Server.SendGenericMessage("UserPurchase::Claim on null promo", $"{purchase.ProductId}, {purchase.TransactionId}");
        Game.CampaignDataService.UploadSoon();
    }

    /// <summary>What the server has written down, else what the bundle holds, else what the product is. A laboratory is always the same.</summary>
    List<Reward> RewardsOf(UserPurchase purchase, IapPromo? promo, World world) =>
        world.lab != null && purchase.ProductId.Contains(LabProduct, StringComparison.Ordinal) ? [.. PromoContents.LabStarter(world)]
        : Game.RewardManager.CreateList(purchase.Rewards, world.Id) is { Count: > 0 } written ? written
        : promo != null ? [.. promo.Contents.GenerateRewardsListForWorld(world), .. WorthOfLostScience(promo, world)]
        : Game.RewardManager.CreateList(Game.Database.FindByProductId(purchase.ProductId)?.Rewards ?? [], world.Id);

    /// <summary>Nobody can use science for an event that is over: he gets its gems.</summary>
    IEnumerable<Reward> WorthOfLostScience(IapPromo promo, World world) =>
        world.IsCampaign && promo.Contents.GemValue(PromoRequestType.EventScience) is > 0 and var gems ? [new RewardGems(Game, (int)gems)] : [];

    /// <summary>Whoever orders again while he waits pays twice. What one can have only once, he gets in gems the second time.</summary>
    Reward OrItsWorth(Reward reward) => reward is { IsPurchased: true, Cost: < int.MaxValue } ? new RewardGems(Game, reward.Cost) : reward;

    /// <summary>Tells the server that the player has it, as soon as no power cut can take it from him.</summary>
    void Confirm(UserPurchase purchase)
    {
        purchase.IsBusy = true;
        Game.CampaignDataService.WhenSaved(() =>
            EnqueueRequest(new ConfirmPurchaseRequest(Game, purchase.TransactionId, () => HandleConfirmed(purchase), () => purchase.IsBusy = false)));
    }

    /// <summary>The server knows that the player has it, and will not ask him to take it again.</summary>
    void HandleConfirmed(UserPurchase purchase)
    {
        if (purchase.State == PurchaseState.Confirmed)
            return;
        purchase.State = PurchaseState.Confirmed;
        Game.Player.IsDirty |= Given.Remove(purchase.TransactionId);
        if (purchase.WorldId > 0 && Game.Database.FindByProductId(purchase.ProductId) is { } product)
            Game.UserPurchaseHistory.Add(purchase, product);
    }
}
