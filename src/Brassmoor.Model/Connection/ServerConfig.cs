namespace Brassmoor.Model;

/// <summary>What the server says about itself, with what holds until it speaks.</summary>
public sealed class ServerConfig
{
    const int Never = int.MaxValue;

    /// <summary>Seconds to wait after so many failures in a row.</summary>
    public static readonly IReadOnlyList<int> backoffSeconds = [0, 1, 1, 2, 3, 4, 8, 16, 32];

    /// <summary>The server answers requests at all.</summary>
    public bool makeRequests;

    public int secondsBetweenCampaignSaves = 60;
    public int secondsBetweenEventSaves = 30;

    /// <summary>The new interval between saves: 0 keeps the old one, a negative value means never.</summary>
    public static int Interval(int current, int answered) => answered switch
    {
        0 => current,
        < 0 => Never,
        _ => answered,
    };
}
