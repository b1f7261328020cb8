namespace Brassmoor.Model;

/// <summary>Where the player stands with what he is buying.</summary>
public enum PurchaseOrderState
{
    /// <summary>The server writes the order down.</summary>
    Ordering,

    /// <summary>He is asked whether he pays.</summary>
    AtTill,

    /// <summary>The server has yet to say that it is paid.</summary>
    Paying,

    /// <summary>The server does not sell it.</summary>
    NotAvailable,

    /// <summary>He has too little pocket money.</summary>
    TooDear,

    /// <summary>The server cannot be reached.</summary>
    NoConnection,
}

/// <summary>What the player is buying for money just now.</summary>
public sealed class PurchaseOrder(IapPromo promo, int worldId)
{
    public readonly IapPromo Promo = promo;
    public readonly int WorldId = worldId;

    public PurchaseOrderState State { get; internal set; }

    /// <summary>The page on which he pays; null at the practice till, where he pays in the game.</summary>
    public Uri? CheckoutUrl { get; internal set; }

    /// <summary>What he can spend at the practice till; null where he can buy as much as he likes.</summary>
    public long? PocketMoneyCents { get; internal set; }

    /// <summary>When he will have enough of it, unless he buys something else; null when he has.</summary>
    public long? EnoughAtMs { get; internal set; }

    /// <summary>Nothing more comes of it.</summary>
    public bool HasFailed => State is PurchaseOrderState.NotAvailable or PurchaseOrderState.TooDear or PurchaseOrderState.NoConnection;

    internal string TransactionId = "";
}
