namespace Brassmoor.Model;

public sealed class ItemZudozB(GameState game)
{
    public readonly GameState Game = game;
}
