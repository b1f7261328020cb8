using Brassmoor.Game;
using Brassmoor.Model;

namespace Brassmoor.Tests.Art;

public class EventCountriesTests
{
    /// <summary>Players would see question marks, and streets without houses.</summary>
    [Fact]
    public void Live_events_of_the_town_have_a_country_and_houses_for_their_shops()
    {
        var houses = TownShops.All.Keys.Select(shop => $"{shop.Bundle}/{shop.ShopId}").ToHashSet();
        foreach (var code in new EventFiles(ContentFolder.Shipped, (_, _) => []).Listings.Select(listing => listing.code))
        {
            Assert.True(EventCountries.Find(code) != null, $"'{code}' has no country: draw it in Art/Events and give it a line in EventCountries.cs.");
            var shops = JsonReader.ParseShopConfigurations(ContentFolder.Shipped.Text($"events/{code}", "/bundle/json/shops.json"));
            Assert.All(shops, shop => Assert.True(houses.Contains(string.IsNullOrEmpty(shop.art) ? $"{code}/{shop.id}" : shop.art),
                $"'{shop.name}' of '{code}' has no house: draw it in Art/Shops and give it a line in TownShops.cs, or name another's under 'art'."));
        }
    }
}
