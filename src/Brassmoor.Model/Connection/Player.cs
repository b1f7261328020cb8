namespace Brassmoor.Model;

public sealed class Player(GameState game)
{
    public readonly GameState Game = game;
}
