namespace Brassmoor.Model;

/// <summary>The Ruvezo Ruda: for a while, every shop of world 1 earns more coins.</summary>
public sealed partial class ItemWorld1Coins(GameState game) : IExpirationEvent
{
    public readonly GameState Game = game;

    public int earnedLevels;
    public int purchasedLevels;

    /// <summary>Which of the level's four outcomes was drawn; -1 before the first draw.</summary>
    public int currentBonusIndex = -1;

    /// <summary>The instant of world 1's own time at which the bonus ends; -1 when none runs.</summary>
    public long expirationMs = -1;

    public bool IsUnlocked => earnedLevels > 0;

    public bool IsRunning => IsUnlocked && expirationMs != -1;

    /// <summary>The running bonus as a share: 0.3 for 30 percent more coins, 0 when none runs.</summary>
    public decimal CurrentCoinBonus => 0;

    public long ExpirationMs => expirationMs;

    public void ExpireNow()
    {
        expirationMs = -1;
        Game.WorldManager.World1.RefreshBonuses();
    }
}
