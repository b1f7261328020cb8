namespace Brassmoor.Model;

/// <summary>The Dodivedaduz Odaz: shops of world 2 that have an adapter for it hold more energy.</summary>
public sealed partial class ItemWorld2Energy(GameState game)
{
    public readonly GameState Game = game;

    public int level;

    /// <summary>Minutes of energy that a shop with an adapter holds on top.</summary>
    public int energyMinutes;

    /// <summary>The shops with an adapter, in the order in which they got it.</summary>
    public readonly List<int> adapterShopIds = [];

    public bool IsUnlocked => level > 0;

    public bool HasShopAdapter(int shopId) => adapterShopIds.Contains(shopId);
}
