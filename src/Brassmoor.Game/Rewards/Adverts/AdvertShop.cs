using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A shop that shows itself at work. It is nobody's: what it earns goes to the audience.</summary>
sealed class AdvertShop : Node
{
    const int LongRun = 24 * Constants.MillisecondsPerHour;

    ShopArtBaseScript? art;

    /// <summary>False when there is no such shop.</summary>
    public bool Show(World? world, int shopId)
    {
        if (world?.shopManager.TryGetConfig(shopId) is not { } config)
            return false;
        var shop = new ShopState(world.FirstArea, new(world, config.shopConfiguration));
        shop.ApplyZoneShopProperties(new() { shopId = shopId, runTimeMs = LongRun, runCoins = 1, startEnergySec = 1, endLevel = 1 });
        shop.SetLevel(1);
        shop.FillAndRunShop();
        art = this.Town.Pools.ShopArt.Get(world, shopId, this, shop);
        return true;
    }

    /// <summary>Hands over what it has made.</summary>
    public void Serve() => art?.HandleRuns(1);

    /// <summary>The best that it can do.</summary>
    public void Surprise() => (art as MovingShopArt)?.SurpriseNext();

    protected override void Disabled()
    {
        if (art != null)
            this.Town.Pools.ShopArt.Return(art);
        art = null;
    }
}
