namespace Brassmoor.Model;

public sealed class Inventory(GameState game)
{
    public readonly GameState Game = game;
}
