namespace Brassmoor.Model;

/// <summary>What was used in this play; only reports read it, so it is not saved.</summary>
public sealed partial class LevelState
{
    public readonly List<BoostType> boostsUsed = [];

    /// <summary>Boosts that came from adverts.</summary>
    public readonly List<BoostType> adBoostsUsed = [];

    public int numWelcomeBackAdsWatched;
}
