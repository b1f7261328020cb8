using Brassmoor.Desktop;
using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>What the town's live events have on their pages and nobody has drawn yet: players would see question marks, and streets without houses.</summary>
static class Undrawn
{
    public static IEnumerable<string> Sentences => TownEvents.Codes.SelectMany(code => (string[])[.. Country(code), .. Houses(code)]);

    static IEnumerable<string> Country(string code)
    {
        var street = JsonReader.ParseZoneConfiguration(ContentFolder.Shipped.Text($"events/{code}", "/tuning.json"))!.backgroundName;
        if (EventCountries.Find(code) is not { } country)
            yield return $"'{code}' has no country: draw it in Art/Events and give it a line in EventCountries.cs.";
        else if (country.Street.Name != street)
            yield return $"'{code}' has no street '{street}': write '{country.Street.Name}' under 'background'.";
    }

    static IEnumerable<string> Houses(string code) =>
        from shop in JsonReader.ParseShopConfigurations(ContentFolder.Shipped.Text($"events/{code}", "/bundle/json/shops.json"))
        where !TownShops.All.Keys.Any(house => $"{house.Bundle}/{house.ShopId}" == (shop.art ?? $"{code}/{shop.id}"))
        select $"'{shop.name}' of '{code}' has no house: draw it in Art/Shops and give it a line in TownShops.cs, or name another's under 'art'.";
}
