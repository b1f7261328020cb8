namespace Brassmoor.Model;

/// <summary>The boosts and adverts used in the current attempt. They are not saved, and nothing reads them.</summary>
public sealed partial class LevelState
{
    public readonly List<BoostType> boostsUsed = [];

    /// <summary>Boosts that cost nothing, such as those from adverts.</summary>
    public readonly List<BoostType> adBoostsUsed = [];

    public int numWelcomeBackAdsWatched;
}
