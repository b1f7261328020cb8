namespace Brassmoor.Model;

/// <summary>Lets a world's lab run longer on one charge.</summary>
public sealed class RewardLabEnergyMultiplier(GameState game, decimal energyMultiplier = 1, int worldId = 0) : WorldReward(game, worldId)
{
    /// <summary>The multiplier that means for ever.</summary>
    public const decimal Infinite = -1;

    public decimal energyMultiplier = energyMultiplier;

    public override string SerializationString => "le";

    protected override void Exchange(RewardValues values)
    {
        energyMultiplier = values.Number("s", energyMultiplier);
        worldId = values.World(worldId);
    }
}
