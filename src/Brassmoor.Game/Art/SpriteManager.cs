using System.Runtime.CompilerServices;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The pictures that all screens share, whatever world is shown.</summary>
public static class SpriteManager
{
    static readonly List<Picture> all = [];

    internal static IReadOnlyList<Picture> All => all;

    public static readonly Picture checkGreen = Sticker(Signs.Check);
    public static readonly Picture xRed = Sticker(Signs.Cross);
    public static readonly Picture closeCross = Sticker(Signs.Close);
    public static readonly Picture lockSprite = Sticker(Signs.Lock);
    public static readonly Picture clock = Sticker(Signs.Clock);
    public static readonly Picture star = Sticker(Signs.Star);
    public static readonly Picture achievement = Sticker(Signs.Achievement);
    public static readonly Picture crown = Sticker(Signs.Crown);
    public static readonly Picture questionMark = Sticker(Signs.Question);
    public static readonly Picture upgradeArrow = Sticker(Signs.ArrowUp);
    public static readonly Picture arrowBack = Sticker(Signs.ArrowBack);
    public static readonly Picture settings = Sticker(Signs.Gear);
    public static readonly Picture trophy = Sticker(Signs.Trophy);
    public static readonly Picture offline = Sticker(Signs.Offline);

    public static readonly Picture coin_g = Sticker(Money.Coin);
    public static readonly Picture gem = Sticker(Money.Gem);
    public static readonly Picture coins = Sticker(Money.Pile);
    public static readonly Picture inventory = Sticker(Money.Purse);

    public static readonly Picture energy = Sticker(Tools.Bolt);
    public static readonly Picture speed = Sticker(Tools.Speed);
    public static readonly Picture television = Sticker(Tools.Television);
    public static readonly Picture map = Sticker(Tools.Map);
    public static readonly Picture store = Sticker(Tools.Shop);
    public static readonly Picture lab = Sticker(Tools.Flask);
    public static readonly Picture scienceSaga = Sticker(Tools.Science);
    public static readonly Picture warp = Sticker(Tools.Portal);
    public static readonly Picture portal_blue = Sticker(pen => Tools.Vortex(pen, Ramp.Sky));
    public static readonly Picture portal_purple = Sticker(pen => Tools.Vortex(pen, Ramp.Grape));
    public static readonly Picture chest = Sticker(Tools.Chest);
    public static readonly Picture storybook = Sticker(Tools.Book);

    public static readonly Picture[] speedBoosts = Tiers(Boosts.Speed);
    public static readonly Picture[] coinBoosts = Tiers(Boosts.Coins);
    public static readonly Picture[] energyBoosts = Tiers(Boosts.Energy);
    public static readonly Picture[] timeWarps = Tiers(Boosts.Warp);
    public static readonly Picture[] levelExtensions = Tiers(Boosts.Extension);
    public static readonly Picture[] world1CoinsReward = Tiers(Gadgets.Rims);

    public static readonly Picture[] storeGems = Row(Treasure.Packs);

    public static readonly Picture itemVariableReward = Sticker(Gadgets.Toolbox);
    public static readonly Picture itemPortalDevice = Sticker(Gadgets.PortalDevice);
    public static readonly Picture itemWorld2EnergyShopAdapter = Sticker(Gadgets.ShopAdapter);
    public static readonly Picture itemWorld2EnergyEnergyAddon = Sticker(Gadgets.EnergyAddon);
    public static readonly Picture itemTelevision = Sticker(Gadgets.Television);

    /// <summary>What Zuviv U buys lies over his portrait.</summary>
    public static readonly Picture zudozAccessoryShades = Worn(ZuvivU.Shades);
    public static readonly Picture zudozAccessoryRing = Worn(ZuvivU.Ring);
    public static readonly Picture zudozAccessoryChain = Worn(ZuvivU.Chain);
    public static readonly Picture zudozAccessoryJacket = Worn(ZuvivU.Jacket);
    public static readonly Picture zudozAccessoryMinerHat = Worn(ZuvivU.MinerHat);

    static Picture Worn(Action<Pen> art, [CallerMemberName] string name = "") => Add([Portrait.Worn("sprites/" + name, art)]);

    /// <summary>Four pictures, tier 0 to 3, in which what they share keeps its size.</summary>
    static Picture[] Tiers(Func<int, Action<Pen>> art, [CallerMemberName] string name = "") =>
        [.. Enumerable.Range(0, 4).Select(tier => Add(Icon.Grown($"sprites/{name}_{tier}", art(tier))))];

    static Picture[] Row(Action<Pen>[] arts, [CallerMemberName] string name = "") =>
        [.. arts.Select((art, i) => Add(Icon.Of($"sprites/{name}_{i}", art)))];

    static Picture Sticker(Action<Pen> art, [CallerMemberName] string name = "") => Add(Icon.Of("sprites/" + name, art));

    static Picture Add(Picture[] sizes)
    {
        all.AddRange(sizes);
        return sizes[0];
    }
}
