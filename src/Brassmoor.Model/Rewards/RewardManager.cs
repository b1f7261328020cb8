namespace Brassmoor.Model;

public sealed class RewardManager(GameState game)
{
    public readonly GameState Game = game;
}
