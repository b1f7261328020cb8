namespace Brassmoor.Model;

public sealed class ZvTime(GameState game)
{
    public readonly GameState Game = game;
}
