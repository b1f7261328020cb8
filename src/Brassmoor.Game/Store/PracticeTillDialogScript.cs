using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Where the player pays when nobody takes his money: it says so, and asks all the same.</summary>
public sealed class PracticeTillDialogScript : BaseDialogScript
{
    readonly Ribbon textTitle = new("");
    readonly Image ware = new() { Box = Box.Inset(40, 20, 40, 40), KeepsAspect = true };
    readonly Plate textPrice = new(Ramp.Sky, size: 92) { Box = Box.At(new(0.5f, 0), 0, 0, 0, 6) };

    public PracticeTillDialogScript() => Content =
    [
        textTitle,
        new Glory(Ramp.Sky) { Box = Box.Row(560), Children = [ware, textPrice] },
        new Node { Box = Box.Row(20) },
        new Label(Type.Body) { Text = "This is a practice store. No money is taken.", LetterSize = 66 },
        new Row(200) { Children = [new RedButton("Cancel", CloseButtonClick), ButtonPay = new("Pay", Pay)] },
    ];

    public GreenButton ButtonPay { get; }

    public void ActivateDialog(PurchaseOrder order)
    {
        textTitle.Title = new(() => this.Town.Game.StoreConfig.NameOf(order.Promo, order.WorldId));
        ware.Picture = Pictures.Large(StorePicture.Of(order.Promo));
        textPrice.Text = LocText.Verbatim(order.Promo.CostString);
        ActivateDialog();
    }

    void Pay()
    {
        this.Town.Game.PurchaseService.Pay();
        Close();
    }

    /// <summary>However he left: who has not paid does not want it.</summary>
    protected internal override void DoneAnimatingOut()
    {
        var service = this.Town.Game.PurchaseService;
        if (service.Order is { State: PurchaseOrderState.AtTill })
            service.Cancel();
    }
}
