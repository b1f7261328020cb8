namespace Brassmoor.Model;

public sealed class WorldManager(GameState game)
{
    public readonly GameState Game = game;
}
