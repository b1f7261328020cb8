using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>Makes the files of a world's bundle from the pages of its folder.</summary>
public sealed class WorldMaker
{
    /// <summary>The made texts by their path in the bundle, such as "/json/areas.json".</summary>
    public readonly Dictionary<string, string> Files = [];

    public WorldMaker(string folder)
    {
        var shops = Page.Read(Path.Combine(folder, "shops.md")).Tables.SelectMany(t => t.Rows).ToList();
        var shopIds = shops.ToDictionary(row => row.Text("shop"), row => row.Whole("id"));
        var areas = Directory.GetFiles(folder, "area *.md").Select(file => new Area(Page.Read(file), shopIds)).OrderBy(a => a.Id).ToList();

        Files["/json/shops.json"] = Json.Write(new ShopsArrayConfiguration
        {
            shops = [.. shopIds.Select(shop => new ShopConfiguration { id = shop.Value, name = shop.Key })],
        });
        Files["/json/areas.json"] = Json.Write(new AreasArrayConfiguration { areas = [.. areas.Select(Describe)] });
        foreach (var area in areas)
            foreach (var (zone, made) in ZoneMaker.Make(area)) Files[$"/json/zone{zone.Id}.json"] = Json.Write(made);
    }

    static AreaConfiguration Describe(Area area) => new()
    {
        id = area.Id,
        name = area.Name,
        zoneIds = [.. area.Zones.Select(z => z.Id)],
        coinAsset = area.Coin,
        musicTrack = area.Music,
    };
}
