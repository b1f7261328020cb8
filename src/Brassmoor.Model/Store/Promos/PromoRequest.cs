namespace Brassmoor.Model;

/// <summary>What the next offer should be like. Of the promos that come nearest, one is drawn.</summary>
public sealed partial class PromoRequest(GameState game, World? world)
{
    const int Rejected = -1, MostOfEach = 9;

    public readonly GameState Game = game;

    int minCost = 1, maxCost = 4999;
    decimal[] multipliers = [];

    // Wishes may stand here more than once; each one counts.
    public readonly List<PromoRequestType> AvoidAtAllCosts = [], TryToAvoid = [], SatisfyNoMatterWhat = [], TryToSatisfy = [];

    /// <summary>Only between these prices, in cents or in gems, and at one of these multipliers, if any are given.</summary>
    public PromoRequest For(int minCost, int maxCost, params decimal[] multipliers)
    {
        (this.minCost, this.maxCost, this.multipliers) = (minCost, maxCost, multipliers);
        return this;
    }

    /// <summary>Steers away from what the store offers already.</summary>
    public void TryToAvoidActiveOffers()
    {
        foreach (var offer in Game.StoreConfig.FeaturedTabOffers)
            if (offer.OfferType is OfferType.IapTimed or OfferType.GemSinkTimed or OfferType.IapSession)
                TryToAvoid.AddRange(Analytics.CountedKinds.Where(offer.Promo.Contents.Contains));
    }

    /// <summary>One of those with the highest score that the player can use; null when there is none.</summary>
    public T? Pick<T>(IEnumerable<T> promos, Rand rand) where T : Promo
    {
        var (best, bestScore) = (new List<T>(), 0);
        foreach (var promo in promos)
        {
            var score = Score(promo);
            if (score < bestScore || !promo.Contents.AreAllRewardsAvailableToPlayer)
                continue;
            if (score > bestScore)
                best.Clear();
            bestScore = score;
            best.Add(promo);
        }
        return best.Count > 0 ? rand.GetRandom(best) : null;
    }

    /// <summary>Below 0: not this one. 0: only when there is nothing better, such as what the store offers already.</summary>
    public int Score(Promo promo) =>
        promo.Cost < minCost || promo.Cost > maxCost ? Rejected
        : multipliers.Length > 0 && !multipliers.Contains(promo.Multiplier) ? Rejected
        : world != null && !promo.Contents.IsCoolFor(world) ? Rejected // he would pay for what the world does not have
        : Game.StoreConfig.FeaturedTabOffers.Any(offer => offer.Promo == promo) ? 0
        : Score(promo.Contents);

    /// <summary>A wish that is met counts for more than all that is avoided, and that for more than what the player likes.</summary>
    int Score(PromoContents contents)
    {
        if (AvoidAtAllCosts.Exists(contents.Contains) || !SatisfyNoMatterWhat.TrueForAll(contents.Contains))
            return Rejected;
        var satisfied = TryToSatisfy.Count(contents.Contains);
        var avoided = TryToAvoid.Count(kind => !contents.Contains(kind));
        return (100 * Math.Min(MostOfEach, satisfied)) + (10 * Math.Min(MostOfEach, avoided)) + PlayerInterest(contents);
    }
}
