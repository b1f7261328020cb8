namespace Brassmoor.Model;

public sealed partial class ItemVariableReward
{
    internal ToolboxSubcontainer Save() => new()
    {
        el = (short)earnedLevels,
        pl = (short)purchasedLevels,
        ms = startTimeMs,
        ht = hasPurchasedHalfTime,
        ss = hasPurchasedSecondSlot,
    };

    internal void Load(ToolboxSubcontainer saved)
    {
        (earnedLevels, purchasedLevels, startTimeMs) = (saved.el, saved.pl, saved.ms);
        (hasPurchasedHalfTime, hasPurchasedSecondSlot) = (saved.ht, saved.ss);
    }
}

public sealed partial class ItemAdViewer
{
    internal TvSubcontainer Save() => new() { l = (short)earnedLevels, ms = nextAvailableTimeMs, lams = lastAdViewerMs, ads = adViewsToday };

    internal void Load(TvSubcontainer saved) =>
        (earnedLevels, nextAvailableTimeMs, lastAdViewerMs, adViewsToday) = (saved.l, saved.ms, saved.lams, saved.ads);
}

public sealed partial class ItemWorld1Coins
{
    internal void Save(World1SpecificSubcontainer container)
    {
        (container.rel, container.rpl) = ((short)earnedLevels, (short)purchasedLevels);
        (container.rcbi, container.rems) = ((short)currentBonusIndex, expirationMs);
    }

    internal void Load(World1SpecificSubcontainer saved) =>
        (earnedLevels, purchasedLevels, currentBonusIndex, expirationMs) = (saved.rel, saved.rpl, saved.rcbi, saved.rems);
}

public sealed partial class ItemWorld1Speed
{
    internal void Save(World1SpecificSubcontainer container) =>
        (container.sel, container.spl) = ((short)earnedLevels, (short)purchasedLevels);

    internal void Load(World1SpecificSubcontainer saved) => (earnedLevels, purchasedLevels) = (saved.sel, saved.spl);
}

public sealed partial class ItemWorld2Energy
{
    internal World2SpecificSubcontainer Save() => new() { el = (short)earnedLevels, em = energyMinutes, a = [.. adapterShopIds] };

    internal void Load(World2SpecificSubcontainer saved)
    {
        (earnedLevels, energyMinutes) = (saved.el, saved.em);
        adapterShopIds.AddRange(saved.a);
    }
}

public sealed partial class ItemZudozBank
{
    const short NotBought = 0, Bought = 1, Worn = 2;

    internal ZudozSubcontainer Save() => new()
    {
        s = Saved(CosmeticType.ZudozShades),
        r = Saved(CosmeticType.ZudozRing),
        c = Saved(CosmeticType.ZudozChain),
        j = Saved(CosmeticType.ZudozJacket),
        h = Saved(CosmeticType.ZudozMinerHat),
    };

    internal void Load(ZudozSubcontainer saved)
    {
        Load(CosmeticType.ZudozShades, saved.s);
        Load(CosmeticType.ZudozRing, saved.r);
        Load(CosmeticType.ZudozChain, saved.c);
        Load(CosmeticType.ZudozJacket, saved.j);
        Load(CosmeticType.ZudozMinerHat, saved.h);
    }

    short Saved(CosmeticType cosmetic) => IsWearing(cosmetic) ? Worn : purchased.Contains(cosmetic) ? Bought : NotBought;

    void Load(CosmeticType cosmetic, short saved)
    {
        if (saved > NotBought)
            purchased.Add(cosmetic);
        if (saved == Bought)
            takenOff.Add(cosmetic);
    }
}
