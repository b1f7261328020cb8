namespace Brassmoor.Model;

/// <summary>A reward as an article that the store sells for gems. Most kinds are not for sale: they have no product.</summary>
public abstract partial class Reward
{
    public virtual StoreProductId? ProductId => null;

    public virtual GemSinkType GemSinkType => GemSinkType.StoreItem;

    /// <summary>The price in gems.</summary>
    public virtual int Cost => int.MaxValue;

    /// <summary>The player has come far enough for it.</summary>
    public virtual bool IsUnlocked => true;

    public virtual bool ShouldBePurchasableInStore => IsUnlocked && !IsPurchased;

    public bool IsPurchasable => ShouldBePurchasableInStore && Game.Inventory.gems >= Cost;

    /// <summary>Why it cannot be bought.</summary>
    public virtual string? UnavailableText => null;

    /// <summary>How much better a deal it is than the smallest pack.</summary>
    public virtual string ValueString => "";

    /// <summary>Buys it with gems. It is the player's at once: waiting in the queue, it could be bought a second time.</summary>
    public void Purchase()
    {
        var package = CreateRewardPackage();
        package.wasFree = false;
        if (ShouldBePurchasableInStore && Game.Inventory.SpendGems(Cost, GemSinkType))
        {
            package.ClaimAndOpenThingFound();
            Game.StoreConfig.RefreshActiveOffers();
        }
        else
            Game.Server.SendGenericMessage($"Trying to purchase {ProductId} for {Cost} gems, but only have {Game.Inventory.gems}");
    }
}
