namespace Brassmoor.Model;

/// <summary>"/field.json": how long people of the town need for the areas of the campaign, for the server inside the game.</summary>
public sealed class AreaFieldConfiguration
{
    public AreaTimes[] areas = [];
}

public sealed class AreaTimes
{
    public int id;
    public int[] minutes = []; // of each who came to the end, the fastest first
}
