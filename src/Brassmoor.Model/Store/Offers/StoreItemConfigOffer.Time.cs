namespace Brassmoor.Model;

/// <summary>How long an offer is there.</summary>
public sealed partial class StoreItemConfigOffer
{
    public bool IsTimed => ExpirationTimeMs > 0;

    /// <summary>Its time is up. A clock that nobody backs ends no offer.</summary>
    public bool IsExpired => IsTimed && Game.ZvTime.IsClockTrustable && Game.ZvTime.IsNowPastUnixTime(ExpirationTimeMs);

    public long RemainingMs => Game.ZvTime.MillisecondsUntilUnixTime(ExpirationTimeMs);

    /// <summary>1 when it has just begun, or has no end.</summary>
    public float PercentTimeRemaining => IsTimed ? (float)RemainingMs / (ExpirationTimeMs - StartTimeMs) : 1;

    public string TimeRemainingString =>
        !IsTimed ? ""
        : RemainingMs <= 0 ? Loc.S("Time Up!")
        : ClockFormatter.FormatMsFullWordsDaysColons(RemainingMs, includeTenthsOfASecond: false);

    internal InProgressOfferDefinition Save() => new()
    {
        p = Promo.Id,
        w = WorldId,
        s = StartTimeMs,
        e = ExpirationTimeMs,
        t = (int)OfferType,
        lpms = LastPopupTimeMs,
    };
}
