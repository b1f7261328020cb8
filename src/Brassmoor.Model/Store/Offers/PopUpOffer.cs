namespace Brassmoor.Model;

/// <summary>An offer that is about to open by itself. If that cannot be, it ends.</summary>
public sealed class PopUpOffer(StoreItemConfigOffer offer) : FlowTask(offer.Game, FlowTaskKind.PopUpOffer)
{
    public readonly StoreItemConfigOffer Offer = offer;

    /// <summary>The player sees it.</summary>
    public bool actuallyPoppedOffer { get; private set; }

    public override bool HasSomethingToDo() => Game.Outside.isMapInFocus;

    public override bool ShouldDeactivate() => Game.Outside.levelInFocus != null || Offer.World is { IsInFocus: false } || HasEnded;

    /// <summary>It was bought before it could open, or the player had no more use for it.</summary>
    bool HasEnded => !Game.StoreConfig.AllOffers.Contains(Offer);

    /// <summary>It is open. Now there is none for a while.</summary>
    public void HandlePoppedUp()
    {
        actuallyPoppedOffer = true;
        if (Game.ZvTime.IsClockTrustable)
            Game.MonetizationService.SaveData.lop = Game.ZvTime.NowMs;
        DeactivateTutorial();
    }

    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        if (!actuallyPoppedOffer && !HasEnded)
            Offer.Expire("expire");
    }
}
