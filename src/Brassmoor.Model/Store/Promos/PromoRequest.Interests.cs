namespace Brassmoor.Model;

/// <summary>What the player likes: what he lacks, and what he has spent gems on.</summary>
public sealed partial class PromoRequest
{
    const int LikesTheGadget = 4, MostFromHistory = 5;

    int PlayerInterest(PromoContents contents) =>
        Math.Min(MostOfEach, contents.InventoryRelevanceScore(world) + HistoricalInterest(contents));

    int HistoricalInterest(PromoContents contents) =>
        contents.Contains(PromoRequestType.RimsUpgrades) && Game.ItemWorld1Coins.purchasedLevels > 0 ? LikesTheGadget
        : contents.Contains(PromoRequestType.SpeakerUpgrades) && Game.ItemWorld1Speed.purchasedLevels > 0 ? LikesTheGadget
        : Math.Min(MostFromHistory, Analytics.CountedKinds.Where(contents.Contains).Sum(HistoricalInterest));

    /// <summary>A kind that took a fifth of his gems counts twice. Gadgets and looks are bought so rarely that one is enough.</summary>
    int HistoricalInterest(PromoRequestType kind)
    {
        var (sunk, spent) = (Game.Analytics.GemsSunkOn(kind), Game.Analytics.numGemsSpent);
        return kind is PromoRequestType.GadgetUpgrades or PromoRequestType.Cosmetics ? (sunk > 0 ? 2 : 0)
            : spent / 5 < sunk ? 2
            : spent / 25 < sunk ? 1 : 0;
    }
}
