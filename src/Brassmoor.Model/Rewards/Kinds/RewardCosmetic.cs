namespace Brassmoor.Model;

/// <summary>Something for Zuviv U to wear.</summary>
public sealed class RewardCosmetic(GameState game, CosmeticType cosmeticType = default) : Reward(game)
{
    public CosmeticType cosmeticType = cosmeticType;

    public override string SerializationString => "c";

    protected override void Exchange(RewardValues values) => cosmeticType = (CosmeticType)values.Number("c", (int)cosmeticType);
}
