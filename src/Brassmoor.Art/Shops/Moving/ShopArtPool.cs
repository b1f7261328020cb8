using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Art;

/// <summary>The arts of the shops. One that was made for a certain shop waits for that shop; the others serve all.</summary>
public sealed class ShopArtPool : IPool
{
    readonly Dictionary<(string Bundle, int ShopId), Stack<ShopArtBaseScript>> free = [];
    readonly HashSet<ShopArtBaseScript> taken = [];

    /// <summary>How far the music has come in its beat: shops work to it. Without music it stands still.</summary>
    public Func<float> PercentIntoBeat { private get; set; } = static () => 0;

    public IEnumerable<Node> Taken => taken;

    /// <summary>Takes a shop's art and puts it below the parent's other children.</summary>
    /// <param name="shopState">The shop that is played; null where it is only shown.</param>
    public ShopArtBaseScript Get(World world, int shopId, Node parent, ShopState? shopState = null)
    {
        var art = StackFor(world, shopId).TryPop(out var rested) ? rested : Make(world.ShopArt(shopId));
        taken.Add(art);
        art.PercentIntoBeat = PercentIntoBeat;
        art.Init(world, shopId, shopState);
        art.IsActive = true;
        parent.Insert(0, art);
        art.GetFromPool();
        return art;
    }

    public void Return(ShopArtBaseScript art)
    {
        if (!taken.Remove(art))
        {
            Logger.Report("Attempted to return an inactive pooled object", $"Type: {art.GetType().Name}, path: {art.Path}");
            return;
        }
        art.ReturnToPool();
        art.Remove();
        StackFor(art.world, art.shopId).Push(art);
    }

    public void ReturnAll()
    {
        while (taken.Count > 0)
            Return(taken.First());
    }

    /// <summary>A shop that a live event brings along shows its building as it is.</summary>
    static ShopArtBaseScript Make((string Bundle, int ShopId) art) => TownShops.All.TryGetValue(art, out var shop) ? shop.Make() : new ShopArtScript();

    Stack<ShopArtBaseScript> StackFor(World world, int shopId)
    {
        var art = world.ShopArt(shopId);
        var key = TownShops.All.ContainsKey(art) ? art : default;
        return free.TryGetValue(key, out var stack) ? stack : free[key] = new();
    }
}
