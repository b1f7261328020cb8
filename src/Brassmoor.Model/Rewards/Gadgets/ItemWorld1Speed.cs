namespace Brassmoor.Model;

/// <summary>The Dovadovazuvu Dodevid: makes all shops of world 1 faster, for good.</summary>
public sealed partial class ItemWorld1Speed(GameState game)
{
    public readonly GameState Game = game;

    public int earnedLevels;
    public int purchasedLevels;

    public bool IsUnlocked => earnedLevels > 0;

    /// <summary>The bonus as a share: 0.1 for each level.</summary>
    public decimal CurrentSpeedBonus => 0;
}
