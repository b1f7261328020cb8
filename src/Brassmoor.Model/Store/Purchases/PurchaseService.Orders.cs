namespace Brassmoor.Model;

/// <summary>From the tap on a price to the payment.</summary>
public sealed partial class PurchaseService
{
    const double SecondsBetweenQuestions = 3;

    double lastQuestionTime = double.NegativeInfinity;
    bool isAsking;

    /// <summary>What the player is buying, or has failed to buy; null when there is nothing. A screen shows it.</summary>
    public PurchaseOrder? Order { get; private set; }

    /// <summary>Begins to buy something for money.</summary>
    public void InitiatePurchase(IapPromo promo, int worldId)
    {
        if (Order is { HasFailed: false })
            return;
        var order = Order = new(promo, worldId);
        if (!IsInitialized || !Game.Server.IsConnected)
        {
            order.State = PurchaseOrderState.NoConnection;
            return;
        }
        SendImmediately(new OrderPurchaseRequest(Game, order));
        Game.Audience.PurchaseInitiated(promo, worldId);
    }

    /// <summary>The player pays at the practice till.</summary>
    public void Pay()
    {
        if (Order is { State: PurchaseOrderState.AtTill } order)
            order.State = PurchaseOrderState.Paying;
    }

    /// <summary>The player waits no longer. What he has paid is his all the same, at the next start at the latest.</summary>
    public void Cancel() => Order = null;

    /// <summary>Asks now and then whether the order is paid, until it is.</summary>
    void StepOrder()
    {
        if (Order is not { State: PurchaseOrderState.Paying } order)
            return;
        if (IsPaid(order))
            Order = null;
        else if (!isAsking && Game.ZvTime.SecondsSinceUnscaledTime(lastQuestionTime) >= SecondsBetweenQuestions)
            Ask(order);
    }

    bool IsPaid(PurchaseOrder order) => purchases.Exists(purchase => purchase.TransactionId == order.TransactionId);

    /// <summary>At the practice till the payment itself is sent, until it is taken or refused.</summary>
    void Ask(PurchaseOrder order)
    {
        (isAsking, lastQuestionTime) = (true, Game.ZvTime.UnscaledTime);
        if (order.CheckoutUrl == null)
            SendImmediately(new PayPurchaseRequest(Game, order, LookForPurchases, () => isAsking = false));
        else
            LookForPurchases();
    }

    void LookForPurchases() => SendImmediately(new GetUserPurchasesRequest(Game) { Answered = () => isAsking = false });
}
