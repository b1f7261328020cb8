namespace Brassmoor.Model;

/// <summary>One row of "/json/areas.json": an area and the zones it is made of.</summary>
public sealed class AreaConfiguration
{
    public int id;
    public string? name; // empty: the area bears its world's name
    public int[] zoneIds = [];
    public string coinAsset = "";
    public string musicTrack = "";

    /// <summary>The single area of a live event, which brings no row of its own.</summary>
    public static readonly AreaConfiguration Event = new()
    {
        id = 1,
        zoneIds = [1],
        coinAsset = "default",
        musicTrack = "default",
    };
}

/// <summary>"/json/areas.json".</summary>
public sealed class AreasArrayConfiguration
{
    public AreaConfiguration[] areas = [];
}
