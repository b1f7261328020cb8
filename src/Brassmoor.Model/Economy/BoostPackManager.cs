namespace Brassmoor.Model;

public sealed class BoostPackManager(GameState game)
{
    public readonly GameState Game = game;
}
