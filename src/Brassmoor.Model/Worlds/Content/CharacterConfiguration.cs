namespace Brassmoor.Model;

/// <summary>One face of one person.</summary>
public sealed class CharacterConfiguration
{
    public string key = "";
    public string artAsset = ""; // "/characters/<artAsset>.png"
    public string? artAssetMask;
    public string name = "";
    public string character = ""; // faces of the same person change without a step aside
    public PointConfiguration nameTopOffsets = new();
    public PointConfiguration nameBottomOffsets = new();
    public string? accessories; // "Zuviv U": wears what his closet holds
}

/// <summary>"/json/characters.json".</summary>
public sealed class CharacterArrayConfiguration
{
    public CharacterConfiguration[] characters = [];
}
