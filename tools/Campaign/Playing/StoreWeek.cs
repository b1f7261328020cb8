using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>What came to the store in a week, and what the player could spend there.</summary>
public sealed class StoreWeek
{
    public readonly List<StoreItemConfigOffer> Offers = [];

    /// <summary>What he could spend in all, and what he has spent, in cents.</summary>
    public long Purse, Spent;

    /// <summary>He could pay any of some offers, but not all of them.</summary>
    public bool HasToChoose => Offers.Where(offer => offer.IsIap && offer.Promo.Cost <= Purse).Sum(offer => offer.Promo.Cost) > Purse;

    /// <summary>The till has told what he has.</summary>
    public void NotePurse(PurchaseOrder order) => Purse = Math.Max(Purse, Spent + (order.PocketMoneyCents ?? 0));

    public override string ToString() => $"{IapProduct.Dollars(Purse),7} | "
        + string.Join(", ", Offers.GroupBy(offer => $"{offer.Name} {offer.CostString}{(offer.IsIap ? "" : " gems")}{(offer.IsSold ? " (bought)" : "")}")
            .Select(group => group.Count() > 1 ? $"{group.Count()} x {group.Key}" : group.Key));
}
