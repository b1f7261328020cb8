namespace Brassmoor.Model;

/// <summary>How far a purchase has come. It only ever goes on.</summary>
public enum PurchaseState
{
    /// <summary>It is paid, and the player has nothing for it yet.</summary>
    Created,

    /// <summary>The player has got everything.</summary>
    Processed,

    /// <summary>The server knows that too.</summary>
    Confirmed,
}

/// <summary>Something that the player has paid for with money.</summary>
public sealed class UserPurchase(UserPurchaseDefinition definition)
{
    /// <summary>Names it to the server, and in the player's save until the server knows that he has it.</summary>
    public readonly string TransactionId = definition.transaction_id!;

    public PurchaseState State { get; internal set; }

    public string ProductId => definition.product_id!;
    public int PromoId => definition.promo_id;
    public int WorldId => definition.world_id;
    public long CreatedAtMs => definition.created_at_ms;

    /// <summary>The price that was paid, as a number, and in which money.</summary>
    public string LocalizedPriceString => definition.localized_price_string ?? "";
    public string IsoCurrencyCode => definition.iso_currency_code ?? "";

    /// <summary>What it brings, if the server has written that down.</summary>
    internal RewardConfiguration[] Rewards => definition.rewards;

    /// <summary>Its next step is under way, or must wait for another start.</summary>
    internal bool IsBusy;
}
