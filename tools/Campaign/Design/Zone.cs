namespace Brassmoor.Campaign;

/// <summary>A run of stages with its own shops: a section "Zone 8: Front Garden" of an area's page.</summary>
public sealed class Zone
{
    public readonly Area Area;
    public readonly int Id;
    public readonly string Name;
    public readonly string Background;
    public readonly double StartCoins;
    public readonly List<Shop> Shops;
    public readonly List<Stage> Stages;
    public readonly List<Upgrade> Upgrades;

    public Zone(Page page, Area area)
    {
        Area = area;
        var title = page.Title.Split(':', 2);
        Id = int.Parse(title[0]["Zone ".Length..]);
        Name = title.Length > 1 ? title[1].Trim() : "";
        var head = page.Tables[0].Rows[0];
        Background = head.Text("background");
        StartCoins = head.Number("first coins");

        var stages = page.Rows("Stages").ToList();
        Shops = [.. stages[0].Columns.Where(c => area.Shops.Exists(s => s.Name == c)).Select(c => area.Shop(c, page.Place))];
        Stages = [.. stages.Select(row => new Stage(row, Shops))];
        Upgrades = [.. page.Rows("Upgrades").Select(row => new Upgrade(row, area))];
    }
}

/// <summary>How many levels each shop gains, and how long the town's income has to work for them.</summary>
public sealed class Stage(Row row, List<Shop> shops)
{
    public readonly string Place = row.Place;
    public readonly bool IsEndless = row.Text("stage") == "endless";
    public readonly int Id = row.Text("stage") == "endless" ? 0 : row.Whole("stage");
    public readonly int[] LevelUps = [.. shops.Select(s => row.Whole(s.Name))];
    public readonly double Lasts = row.Seconds("lasts");

    /// <summary>The time limit of a duel; 0: take your time.</summary>
    public readonly int LimitMinutes = row.Has("duel") ? (int)(row.Seconds("duel") / 60) : 0;
}
