namespace Brassmoor.Model;

public sealed class ItemPortalDevice(GameState game)
{
    public readonly GameState Game = game;
}
