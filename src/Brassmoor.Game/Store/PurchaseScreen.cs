using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Shows the player where his order stands: at the till, on its way, or at an end.</summary>
public sealed class PurchaseScreen : Node
{
    PurchaseOrder? opened;

    /// <summary>Whatever else takes dialogs away, what he must know comes back.</summary>
    protected override void LateFrame(float seconds)
    {
        var (gui, service) = (this.Town.GUI, this.Town.Game.PurchaseService);
        Wait(gui, service.Order is { State: PurchaseOrderState.Ordering or PurchaseOrderState.Paying });
        if (service.Order is not { } order)
            return;
        if (order is { State: PurchaseOrderState.Paying, CheckoutUrl: { } page } && opened != order)
        {
            opened = order;
            this.Town.OpenLink(page.AbsoluteUri);
        }
        if (order.State == PurchaseOrderState.AtTill && gui.Open<PracticeTillDialogScript>() == null)
            gui.Dialog<PracticeTillDialogScript>().ActivateDialog(order);
        if (order.State == PurchaseOrderState.TooDear)
            service.InitiatePurchase(order.Promo, order.WorldId); // the till says what he has now
        if (service.Order is not { HasFailed: true })
            return;
        service.Cancel();
        gui.ActivateOkDialog(order.State == PurchaseOrderState.NotAvailable
            ? GenericDialogOkType.ProductNotAvailable
            : GenericDialogOkType.ConnectionFailureStore);
    }

    static void Wait(GUIScript gui, bool isWaiting)
    {
        var dialog = gui.Open<PleaseWaitDialogScript>();
        if (isWaiting && dialog == null)
            gui.Dialog<PleaseWaitDialogScript>().ActivateDialog(PleaseWaitType.ProcessingPurchase);
        else if (!isWaiting && dialog is { WaitType: PleaseWaitType.ProcessingPurchase })
            dialog.DisableDialog();
    }
}
