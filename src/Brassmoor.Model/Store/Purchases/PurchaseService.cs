namespace Brassmoor.Model;

/// <summary>
/// Buys for money. What is paid is given to the player and written into his save in one step; when that save is on the disk, the
/// server hears of it; then it can be forgotten. Wherever the game is killed, he has it once.
/// </summary>
public sealed partial class PurchaseService(GameState game) : ServerConnection(game)
{
    const int LongestTransactionId = 200;

    readonly List<UserPurchase> purchases = [];
    bool arePurchasesHere;

    /// <summary>All that the player has paid for, as far as it is known.</summary>
    public IReadOnlyList<UserPurchase> Purchases => purchases;

    /// <summary>It is known what there is to buy, and what was bought.</summary>
    public bool IsInitialized => arePurchasesHere && Game.MonetizationService.ArePromosHere;

    /// <summary>What the player has got, and the server does not know of yet. It stands in his save.</summary>
    List<string> Given => Game.MonetizationService.SaveData.ct;

    /// <summary>Takes the server's list. What it says of a purchase counts only if it goes further than what is known here.</summary>
    internal void Import(IEnumerable<UserPurchaseDefinition> definitions)
    {
        arePurchasesHere = true;
        foreach (var definition in definitions)
            if (definition is { product_id.Length: > 0, transaction_id.Length: > 0 and <= LongestTransactionId } && StateOf(definition) is { } state)
                Import(definition, state);
    }

    void Import(UserPurchaseDefinition definition, PurchaseState state)
    {
        var purchase = purchases.Find(purchase => purchase.TransactionId == definition.transaction_id);
        if (purchase == null)
            purchases.Add(purchase = new(definition) { State = Given.Contains(definition.transaction_id!) ? PurchaseState.Processed : PurchaseState.Created });
        if (state <= purchase.State)
            return;
        if (state == PurchaseState.Confirmed)
            HandleConfirmed(purchase);
        else
            purchase.State = state;
    }

    /// <summary>Null for what is not paid, or makes no sense.</summary>
    static PurchaseState? StateOf(UserPurchaseDefinition definition) => definition.state switch
    {
        "created" => PurchaseState.Created,
        "processed" => PurchaseState.Processed,
        "confirmed" => PurchaseState.Confirmed,
        _ => null,
    };

    internal override void Step()
    {
        base.Step();
        StepOrder();
        if (!IsInitialized)
            return;
        for (var i = 0; i < purchases.Count; i++)
            if (!purchases[i].IsBusy)
                HandleNextStep(purchases[i]);
    }
}
