namespace Brassmoor.Model;

public sealed class BoostManager(GameState game)
{
    public readonly GameState Game = game;
}
