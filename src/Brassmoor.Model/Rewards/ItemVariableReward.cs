namespace Brassmoor.Model;

public sealed class ItemVariableReward(GameState game)
{
    public readonly GameState Game = game;
}
