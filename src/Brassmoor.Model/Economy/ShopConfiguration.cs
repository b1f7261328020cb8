namespace Brassmoor.Model;

/// <summary>One row of "/json/shops.json": a shop wherever it stands in its world.</summary>
public sealed class ShopConfiguration
{
    /// <summary>What a place or size holds that the content leaves open.</summary>
    public const float Unset = float.MinValue;

    public int id;
    public string name = "";

    /// <summary>The shop of the game whose building and icon it has, such as "world1/3"; empty: its own.</summary>
    public string? art;

    public float shopArtXPos = Unset;
    public float shopArtYPos = Unset;
    public float shopArtSize = Unset;
}

/// <summary>"/json/shops.json".</summary>
public sealed class ShopsArrayConfiguration
{
    public ShopConfiguration[] shops = [];
}
