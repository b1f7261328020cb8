namespace Brassmoor.Model;

/// <summary>Lets world 2's energy bank power one more shop.</summary>
public sealed class RewardWorld2EnergyShopAdapter(GameState game, int shopId = 0) : Reward(game)
{
    public int shopId = shopId;

    public override string SerializationString => "w2sa";

    protected override void Exchange(RewardValues values) => shopId = values.Number("s", shopId);
}
