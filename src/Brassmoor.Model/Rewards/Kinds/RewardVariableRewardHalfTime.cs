namespace Brassmoor.Model;

/// <summary>The toolbox fills in half the time, for good.</summary>
public sealed class RewardVariableRewardHalfTime(GameState game) : Reward(game)
{
    public override string SerializationString => "vrht";
}
