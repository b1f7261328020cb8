using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>One offer by itself. It closes when the offer has gone.</summary>
public sealed class StoreCardOfferDialogScript : BaseDialogScript
{
    readonly StoreCardOffer storeCardOffer = new();
    StoreItemConfigOffer? storeItem;

    public StoreCardOfferDialogScript()
    {
        MaskTouchCallsClose = true;
        Box = Box.Centre(1340, 900);
        Content = [new Ribbon("Limited Time Offer"), storeCardOffer, new CloseButton(CloseButtonClick)];
    }

    /// <summary>Buys what is shown.</summary>
    public ZvButtonRect ButtonBuy => storeCardOffer.Button;

    public void ActivateDialog(StoreItemConfigOffer offer, Node pivotPoint)
    {
        (storeItem, ShowsGems) = (offer, offer.IsGemSink);
        storeCardOffer.SetConfig(offer);
        offer.HandleView();
        ActivateDialog(pivotPoint);
    }

    protected override void LateFrame(float seconds)
    {
        if (storeItem is { IsSold: true })
            CloseButtonClick();
    }
}
