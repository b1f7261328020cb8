using System.Globalization;
using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>Makes a lab from its page: ladders of bonuses, and for each shop the three ladders that it may climb.</summary>
public static class LabMaker
{
    public static LabConfiguration Make(Page page, WorldDesign world)
    {
        var head = page.Tables[0].Rows[0];
        var ladders = page.Rows("Tracks").ToDictionary(row => row.Text("track"));
        return new LabConfiguration
        {
            sciencePerTickBase = head.Whole("science"),
            scienceTickTimeSecBase = (int)head.Seconds("every"),
            scienceEnergyTimeSecBase = (int)head.Seconds("energy"),
            scienceStart = head.Whole("first science"),
            tracksByShop = [.. page.Rows("Shops").Select(row => new LabTrackByShop
            {
                shopIds = [world.ShopId(row.Text("shop"), row.Place)],
                tracks = [.. new[] { "first", "second", "third" }.Select(column => Track(row, column, ladders))],
            })],
        };
    }

    static LabTrack Track(Row shop, string column, Dictionary<string, Row> ladders)
    {
        if (!ladders.TryGetValue(shop.Text(column), out var ladder))
            throw new Fault(shop.Place, $"'{shop.Text(column)}' is no track.", "Take one from the table 'Tracks'.");
        var prices = Numbers(ladder, "prices").ToList();
        return new LabTrack
        {
            type = ladder.Text("track"),
            tiers = [.. Numbers(ladder, "percent").Select((percent, i) => new LabTrackTier
            {
                scienceCost = (long)((decimal)shop.Number("price") * prices[i]),
                bonus = (percent / 100).ToString(CultureInfo.InvariantCulture),
            })],
        };
    }

    static IEnumerable<decimal> Numbers(Row row, string column) =>
        row.Text(column).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(text => decimal.Parse(text, CultureInfo.InvariantCulture));
}
