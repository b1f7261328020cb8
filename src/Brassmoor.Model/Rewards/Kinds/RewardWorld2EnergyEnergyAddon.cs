namespace Brassmoor.Model;

/// <summary>More minutes for world 2's energy bank.</summary>
public sealed class RewardWorld2EnergyEnergyAddon(GameState game, int minutes = 0) : Reward(game)
{
    public int minutes = minutes;

    public override string SerializationString => "w2ea";

    protected override void Exchange(RewardValues values) => minutes = values.Number("m", minutes);
}
