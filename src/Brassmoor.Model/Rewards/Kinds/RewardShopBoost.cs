namespace Brassmoor.Model;

/// <summary>Boosts for a shop.</summary>
public sealed class RewardShopBoost(GameState game, BoostType boostType = default, int num = 0) : Reward(game)
{
    public BoostType boostType = boostType;
    public int num = num;

    public override string SerializationString => "sb";

    public override void Claim()
    {
        Game.Inventory.AddBoost(boostType, num);
        base.Claim();
    }

    protected override void Exchange(RewardValues values)
    {
        boostType = (BoostType)values.Number("b", (int)boostType);
        num = values.Number("n", num);
    }
}
