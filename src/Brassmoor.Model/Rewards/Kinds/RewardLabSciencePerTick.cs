namespace Brassmoor.Model;

/// <summary>More science from every run of a world's lab.</summary>
public sealed class RewardLabSciencePerTick(GameState game, long sciencePerTick = 0, int worldId = 0) : WorldReward(game, worldId)
{
    public long sciencePerTick = sciencePerTick;

    public override string SerializationString => "lsc";

    protected override void Exchange(RewardValues values)
    {
        sciencePerTick = values.Number("s", sciencePerTick);
        worldId = values.World(worldId);
    }
}
