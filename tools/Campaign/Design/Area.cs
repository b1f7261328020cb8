namespace Brassmoor.Campaign;

/// <summary>One page "area *.md" of a world: an area as its designers write it.</summary>
public sealed class Area
{
    public readonly int Id;
    public readonly string Name;
    public readonly string Coin;
    public readonly string Music;
    public readonly List<Shop> Shops;
    public readonly List<Zone> Zones;

    public Area(Page page, IReadOnlyDictionary<string, int> shopIds)
    {
        var head = page.Tables[0].Rows[0];
        Id = head.Whole("area");
        Name = page.Title;
        Coin = head.Text("coin");
        Music = head.Text("music");
        Shops = [.. page.Rows("Shops").Select(row => new Shop(row, shopIds))];
        Zones = [.. page.Sections.Where(s => s.Title.StartsWith("Zone ")).Select(s => new Zone(s, this))];
    }

    public Shop Shop(string name, string place) =>
        Shops.Find(s => s.Name == name) ?? throw new Fault(place, $"'{name}' is no shop of this area.", "Take a name from the page's table 'Shops'.");
}

/// <summary>A shop's numbers, the same in every zone of the area.</summary>
public sealed class Shop(Row row, IReadOnlyDictionary<string, int> ids)
{
    public readonly string Name = row.Text("shop");
    public readonly int Id = ids.TryGetValue(row.Text("shop"), out var id)
        ? id
        : throw new Fault(row.Place, $"'{row.Text("shop")}' is no shop of this world.", "Take a name from 'shops.md'.");

    public readonly double RunSeconds = row.Seconds("run");
    public readonly double Earns = row.Number("earns");
    public readonly double EnergySeconds = row.Seconds("energy");
}
