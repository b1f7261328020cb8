namespace Brassmoor.Model;

/// <summary>Which boosts the player may use, and how he uses them.</summary>
public sealed partial class BoostManager(GameState game)
{
    /// <summary>How many boosts a shop can carry at once.</summary>
    public const int maxBoostSlots = 3;

    public readonly GameState Game = game;

    public bool areSpeedBoostsUnlocked;
    public bool areCoinBoostsUnlocked;
    public bool areEnergyBoostsUnlocked;
    public bool areTimeWarpsUnlocked;

    public bool AreShopBoostsUnlocked => areSpeedBoostsUnlocked || areCoinBoostsUnlocked || areEnergyBoostsUnlocked;
}
