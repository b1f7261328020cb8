namespace Brassmoor.Model;

/// <summary>Time warps: coins of hours or days, at once.</summary>
public sealed class RewardTimeWarp(GameState game, BoostType boostType = default, int num = 0) : Reward(game)
{
    public BoostType boostType = boostType;
    public int num = num;

    public override string SerializationString => "tw";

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
