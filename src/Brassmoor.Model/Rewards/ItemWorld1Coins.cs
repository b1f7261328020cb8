namespace Brassmoor.Model;

public sealed class ItemWorld1Coins(GameState game)
{
    public readonly GameState Game = game;
}
