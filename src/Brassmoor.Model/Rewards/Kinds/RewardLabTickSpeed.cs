namespace Brassmoor.Model;

/// <summary>Faster runs of a world's lab: 1.25 is a quarter faster.</summary>
public sealed class RewardLabTickSpeed(GameState game, decimal speedIncrease = 1, int worldId = 0) : WorldReward(game, worldId)
{
    public decimal speedIncrease = speedIncrease;

    public override string SerializationString => "lsp";

    protected override void Exchange(RewardValues values)
    {
        speedIncrease = values.Number("s", speedIncrease);
        worldId = values.World(worldId);
    }
}
