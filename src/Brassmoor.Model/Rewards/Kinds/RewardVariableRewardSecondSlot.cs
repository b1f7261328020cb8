namespace Brassmoor.Model;

/// <summary>The toolbox holds a second gift, for good.</summary>
public sealed class RewardVariableRewardSecondSlot(GameState game) : Reward(game)
{
    public override string SerializationString => "vrss";
}
