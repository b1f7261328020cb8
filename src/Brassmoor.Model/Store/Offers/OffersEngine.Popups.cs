namespace Brassmoor.Model;

/// <summary>Offers that open by themselves when the player comes to the map, and once more when their time is up.</summary>
public sealed partial class OffersEngine
{
    const int MinutesBetweenPopups = 60;

    /// <summary>The makers want to see how it was with them.</summary>
    public bool UsesPopups => Game.ABTestManager.Get<ABTest_OfferPopups>().ShoudUsePopups;

    /// <summary>One that is over comes first, and the others that are over go. A new one comes only now and then.</summary>
    void PopUpAnOffer(bool isArriving)
    {
        if (Game.TutorialManager.AnyActive(FlowTaskKind.PopUpOffer))
            return;
        var over = Game.StoreConfig.WorldMapOffers.Where(offer => offer.IsExpired).ToList();
        var next = over.Where(offer => offer.World is null or { IsInFocus: true }).MaxBy(offer => offer.PriorityPoints) ?? (isArriving ? FindNews() : null);
        foreach (var offer in over.Where(offer => offer != next))
            offer.Expire("expire");
        if (over.Count > 0)
            Game.StoreConfig.RefreshActiveOffers();
        if (next != null)
            Game.TutorialManager.Activate(new PopUpOffer(next));
    }

    /// <summary>What the player has not looked at yet. What ends soonest is most urgent.</summary>
    StoreItemConfigOffer? FindNews() => MinutesSince(Pace.lop) < MinutesBetweenPopups ? null
        : Game.StoreConfig.WorldMapOffers.Where(IsNews).MinBy(offer => offer.IsTimed ? offer.ExpirationTimeMs : long.MaxValue);

    /// <summary>What is for a stage waits until that is played.</summary>
    static bool IsNews(StoreItemConfigOffer offer) => offer.LastPopupTimeMs == 0
        && (offer.StageId == 0 || offer.World?.Stage(offer.StageId) is { IsStarted: true, HasEnded: false });
}
