namespace Brassmoor.Model;

public sealed class ItemWorld2Energy(GameState game)
{
    public readonly GameState Game = game;
}
