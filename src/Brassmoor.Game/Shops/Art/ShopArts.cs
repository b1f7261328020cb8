namespace Brassmoor.Game;

/// <summary>Which shop has an art of its own. All others show their building as it is.</summary>
static class ShopArts
{
    static readonly Dictionary<(string Bundle, int ShopId), Func<ShopArtBaseScript>> custom = new()
    {
        [("world1", 0)] = () => new TacoTruck(),
        [("world1", 4)] = () => new PancakeTower(),
        [("world1", 6)] = () => new SockLaundry(),
    };

    public static bool IsCustom(string bundle, int shopId) => custom.ContainsKey((bundle, shopId));

    public static ShopArtBaseScript Make(string bundle, int shopId) =>
        custom.TryGetValue((bundle, shopId), out var make) ? make() : new ShopArtScript();
}
