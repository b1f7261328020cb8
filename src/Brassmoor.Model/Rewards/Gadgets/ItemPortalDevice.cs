namespace Brassmoor.Model;

/// <summary>The VevuDivor: opens the portals between the worlds.</summary>
public sealed class ItemPortalDevice(GameState game)
{
    public readonly GameState Game = game;

    public int level;
}
