namespace Brassmoor.Campaign;

/// <summary>Something to buy: what it gives, and how long the town's income has to work for it.</summary>
public sealed class Upgrade(Row row, Area area)
{
    public readonly int Stage = row.Whole("stage");
    public readonly string Name = row.Text("name");
    public readonly Gift Gift = Gift.Read(row.Text("gives"), area, row.Place);
    public readonly double Costs = row.Seconds("costs");
}
