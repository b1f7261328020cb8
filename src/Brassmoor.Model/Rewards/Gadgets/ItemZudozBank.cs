namespace Brassmoor.Model;

/// <summary>Zuviv U, who keeps the coins, and what he wears.</summary>
public sealed class ItemZudozBank(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>What was bought for him.</summary>
    public readonly HashSet<CosmeticType> purchased = [];

    /// <summary>What he takes off. Everything new is worn at once.</summary>
    public readonly HashSet<CosmeticType> takenOff = [];

    public bool IsWearing(CosmeticType cosmetic) => purchased.Contains(cosmetic) && !takenOff.Contains(cosmetic);
}
