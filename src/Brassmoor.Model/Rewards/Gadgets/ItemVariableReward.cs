namespace Brassmoor.Model;

/// <summary>The toolbox: fills with free rewards while time passes.</summary>
public sealed partial class ItemVariableReward(GameState game)
{
    public readonly GameState Game = game;

    public int earnedLevels;
    public int purchasedLevels;

    /// <summary>The instant from which the slots fill; -1 when locked, 1 to have them all ready at once.</summary>
    public long startTimeMs = -1;

    public bool hasPurchasedHalfTime;
    public bool hasPurchasedSecondSlot;

    public bool IsUnlocked => earnedLevels > 0;
}
