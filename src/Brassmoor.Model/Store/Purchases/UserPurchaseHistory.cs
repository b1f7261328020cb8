namespace Brassmoor.Model;

/// <summary>What the player has spent, in a few numbers. The offers go by them.</summary>
public sealed class UserPurchaseHistory
{
    public int NumPurchases { get; private set; }

    public int TotalUsdCentsSpent { get; private set; }

    public int HighestPurchaseUsdCents { get; private set; }

    /// <summary>0 when there was none.</summary>
    public long LastPurchaseMs { get; private set; }

    public bool HasEverPurchased => NumPurchases > 0;

    internal void Add(UserPurchase purchase, IapProduct product)
    {
        NumPurchases++;
        TotalUsdCentsSpent = Helpers.SafeAdd(TotalUsdCentsSpent, product.UsdCents);
        HighestPurchaseUsdCents = Math.Max(HighestPurchaseUsdCents, product.UsdCents);
        LastPurchaseMs = Math.Max(LastPurchaseMs, purchase.CreatedAtMs);
    }
}
