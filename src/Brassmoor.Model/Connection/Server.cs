namespace Brassmoor.Model;

public sealed class Server(GameState game)
{
    public readonly GameState Game = game;
}
