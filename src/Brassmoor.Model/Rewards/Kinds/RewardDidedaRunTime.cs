namespace Brassmoor.Model;

/// <summary>More time for a live event: for this run, or for every run.</summary>
public sealed class RewardDidedaRunTime(GameState game, int minutes = 0, bool isPermanent = false, int worldId = 0) : WorldReward(game, worldId)
{
    public int minutes = minutes;
    public bool isPermanent = isPermanent;

    public override string SerializationString => "et";

    protected override void Exchange(RewardValues values)
    {
        minutes = values.Number("m", minutes);
        isPermanent = values.Flag("p", isPermanent);
        worldId = values.World(worldId);
    }
}
