namespace Brassmoor.Model;

public sealed class ABTestManager(GameState game)
{
    public readonly GameState Game = game;
}
