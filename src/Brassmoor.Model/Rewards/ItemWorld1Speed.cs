namespace Brassmoor.Model;

public sealed class ItemWorld1Speed(GameState game)
{
    public readonly GameState Game = game;
}
