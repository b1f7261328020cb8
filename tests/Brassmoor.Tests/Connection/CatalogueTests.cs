using System.Globalization;
using Brassmoor.Model;

namespace Brassmoor.Tests.Connection;

/// <summary>The store drops an offer that is not worth exactly what it costs, so none may leave the server.</summary>
public class CatalogueTests
{
    readonly OnlineGame play = new OnlineGame().Connect();
    readonly PromoDefinition[] promos;

    public CatalogueTests()
    {
        PromoDefinition[] answer = [];
        play.Game.Server.connection.SendRequest(new GetIapPromosRequest(play.Game, found => answer = found));
        play.Wait(1);
        promos = answer;
    }

    IapProductDefinition? Product(PromoDefinition promo) => ProductFor(play.Game.Server.iapProducts.Single(p => p.product_id == promo.product_id).usd_cents);

    IapProductDefinition? ProductFor(int usdCents) => play.Game.Server.iapProducts.SingleOrDefault(product => product.usd_cents == usdCents);

    [Fact]
    public void Every_offer_is_worth_its_price()
    {
        Assert.All(promos, promo =>
        {
            var (multiplier, cents) = (Multiplier(promo), Product(promo)!.usd_cents);
            var (worth, contents) = ((int)((cents + 1) / 100 * 80 * multiplier), promo.contents);
            Assert.InRange(cents, 99, 9999);
            if (multiplier == 1)
                Assert.Equal(contents.gems, Worth(contents));
            else if (contents.sciHrs > 0 && contents.sciHrs * 60 <= 2 * contents.gems)
                Assert.InRange(Worth(contents), 1, worth);
            else
                Assert.Equal(worth, Worth(contents));
            Assert.True(multiplier == 1 || ProductFor((int)Math.Round(((cents + 1) * multiplier) - 1)) != null);
        });
        Assert.Equal(promos.Length, promos.Select(promo => promo.internal_name).Distinct().Count());
    }

    [Theory]
    [InlineData("gems.199", "gems.499", "gems.999", "gems.1999", "gems.4999", "gems.9999")]
    [InlineData("starter.99.10x", "starter.299.5x", "lab-storyStarter.599", "lab-eventStarter.199", "lab-eventStarter.299")]
    public void What_the_game_asks_for_by_name_is_there(params string[] names) =>
        Assert.Subset(promos.Select(promo => promo.internal_name!).ToHashSet(), names.ToHashSet());

    static decimal Multiplier(PromoDefinition promo) => decimal.Parse(promo.multiplier!, CultureInfo.InvariantCulture);

    static int Worth(PromoContentsDefinition contents) => contents.gems
        + (contents.sciHrs * GemCosts.OneHourOfScience)
        + (contents.cb2 * GemCosts.CoinBoost2)
        + (contents.sb2 * GemCosts.SpeedBoost2)
        + (contents.eb3 * GemCosts.EnergyBoost3)
        + (contents.tw1 * GemCosts.TimeWarp1)
        + (contents.w1c1 * GemCosts.World1CoinsUpgrade1)
        + (contents.w1s1 * GemCosts.World1SpeedUpgrade1)
        + (contents.pRing * GemCosts.ZudozRing)
        + (contents.pShades * GemCosts.ZudozShades);
}
