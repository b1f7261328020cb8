namespace Brassmoor.Model;

/// <summary>Opens a track of a world's lab; the first one opens the lab.</summary>
public sealed class RewardLabResearchLevels(GameState game, int worldId = 0, int trackIndex = 0) : WorldReward(game, worldId)
{
    public int trackIndex = trackIndex;

    public override string SerializationString => "lt";

    public override float UnlockPriorityOffset => 0.5f - trackIndex / 100f;

    protected override void Exchange(RewardValues values)
    {
        trackIndex = values.Number("i", trackIndex);
        worldId = values.World(worldId);
    }
}
