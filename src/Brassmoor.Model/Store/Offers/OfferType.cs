namespace Brassmoor.Model;

/// <summary>Why there is an offer. The numbers stand in saves; the first two kinds come only from old ones.</summary>
public enum OfferType
{
    LegacyStageBased = 1,
    LegacyCalendarBased = 2,
    IapTimed = 4,
    IapStageBased = 8,
    IapSession = 16,
    GemSinkTimed = 32,
}
