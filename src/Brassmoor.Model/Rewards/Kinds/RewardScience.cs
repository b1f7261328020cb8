namespace Brassmoor.Model;

/// <summary>Science for the lab of one world.</summary>
public sealed class RewardScience(GameState game, long science = 0, int worldId = 0) : WorldReward(game, worldId)
{
    public long science = science;

    public override string SerializationString => "sc";
    public override string? AlternateImportString => "science";

    protected override void Exchange(RewardValues values)
    {
        science = values.Number("s", science);
        worldId = values.World(worldId);
    }
}
