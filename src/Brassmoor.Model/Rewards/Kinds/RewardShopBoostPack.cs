namespace Brassmoor.Model;

/// <summary>A named bundle of boosts.</summary>
public sealed class RewardShopBoostPack(GameState game, BoostPackType boostPackType = default) : Reward(game)
{
    public BoostPackType boostPackType = boostPackType;

    public override string SerializationString => "sbp";

    protected override void Exchange(RewardValues values) =>
        boostPackType = (BoostPackType)values.Number("b", (int)boostPackType);
}
