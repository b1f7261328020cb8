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

    /// <summary>Nothing more comes of it.</summary>
    public bool HasFailed => State is PurchaseOrderState.NotAvailable or PurchaseOrderState.NoConnection;

    internal string TransactionId = "";
}
