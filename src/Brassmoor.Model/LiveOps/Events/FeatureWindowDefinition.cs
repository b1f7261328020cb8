namespace Brassmoor.Model;

/// <summary>A live event as the server announces it.</summary>
public sealed class FeatureWindowDefinition
{
    public int id;
    public string world_code = ""; // names its content
    public string event_key = "";
    public LiveEventDefinition config = new();
    public int num_entrants; // how many took part; only after the event
    public bool is_local; // the others are people of the town, not players
}

/// <summary>When a live event runs, and which files belong to it.</summary>
public sealed class LiveEventDefinition
{
    public ClientVersionSupport? clientVersionSupport; // none: nobody may play
    public string startTime = "";
    public string endTime = "";
    public int startingRunMinutes = Untimed;
    public AssetBundleVersionsDefinition assetBundleVersions = new();
    public AssetVersionsDefinition assetVersions = new();

    /// <summary>A run lasts as long as the event.</summary>
    public const int Untimed = -1;
}

/// <summary>The version of the world's bundle for each system; ours is what Android gets.</summary>
public sealed class AssetBundleVersionsDefinition
{
    public string android = "";
}

/// <summary>The version of each small file. What has none is not there.</summary>
public sealed class AssetVersionsDefinition
{
    public string config = "";
    public string icon = "";
    public string lab = "";
    public string marketingImage = "";
    public string offers = "";
    public string rewardsTable = "";
    public string tuning = "";
}

/// <summary>The file that says what a live event is called, and in which colours it shows itself.</summary>
public sealed class EventWorldConfigDefinition
{
    public string name = ""; // English; the others are in its languages
    public string primaryColorHex = "";
    public string secondaryColorHex = "";
    public LocLanguage[] languages = [];
}

public sealed class GetActiveFeatureWindowsResponse
{
    public FeatureWindowDefinition[] features = [];
}

public sealed class GetFeatureWindowResponse
{
    public FeatureWindowDefinition? feature;
}
