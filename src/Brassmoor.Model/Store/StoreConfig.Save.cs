namespace Brassmoor.Model;

/// <summary>The offers' way into the save and back. Until the server has told what there is to offer, they wait as they were read.</summary>
public sealed partial class StoreConfig
{
    internal List<InProgressOfferDefinition> InProgressOffersToSerialize() => IsInitialized ? timedOffers.ConvertAll(offer => offer.Save()) : waiting;

    internal void Load(List<InProgressOfferDefinition> saved) => waiting = saved;

    internal void Init()
    {
        timedOffers.AddRange(waiting.Select(Restore).OfType<StoreItemConfigOffer>().Where(IsWorthKeeping));
        (waiting, IsInitialized) = ([], true);
        RefreshActiveOffers();
    }

    static bool IsWorthKeeping(StoreItemConfigOffer offer) =>
        offer.IsTimed && !(offer.IsExpired && offer.Game.ZvTime.MinutesSinceUnixTime(offer.ExpirationTimeMs) >= MinutesKeptAfterTheirEnd);

    /// <summary>Null when the server offers it no more.</summary>
    StoreItemConfigOffer? Restore(InProgressOfferDefinition saved)
    {
        var type = (OfferType)saved.t;
        Promo? promo = type switch
        {
            OfferType.GemSinkTimed => Game.Database.gemSinkPromos.FindById(saved.p),
            OfferType.IapTimed or OfferType.LegacyStageBased or OfferType.LegacyCalendarBased => Game.Database.iapPromos.FindById(saved.p),
            _ => null,
        };
        if (promo == null)
            return null;
        var ahead = Math.Max(0, saved.s - Game.ZvTime.NowMs); // it began by a clock that went wrong, and keeps its length
        return new(promo, type, saved.w) { StartTimeMs = saved.s - ahead, ExpirationTimeMs = saved.e - ahead, LastPopupTimeMs = saved.lpms };
    }
}
