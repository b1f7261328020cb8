namespace Brassmoor.Model;

/// <summary>
/// A world lives on only while it is in focus; when the focus comes back, one step catches up, through all that ended
/// meanwhile, in the order of time.
/// </summary>
public abstract partial class World
{
    BoostInstance? nextBoostToExpire;

    /// <summary>While set, the world stands still.</summary>
    public bool isPaused = true;

    /// <summary>The instant up to which the world has lived; 0 = it never has.</summary>
    public long lastFastForwardedToMs;

    /// <summary>Milliseconds that the clock went back, in sum.</summary>
    public long skewMs;

    public virtual bool IsUIPaused => isPaused;

    /// <summary>What ends next: the earliest boost, or a gadget.</summary>
    protected virtual IExpirationEvent? NextExpirationEvent => nextBoostToExpire;

    /// <summary>Lives on to the given instant. The first step after the background is not in focus: nobody watches what it brings.</summary>
    public virtual void FastForwardToMs(bool gameInFocus, long ms)
    {
        if (isPaused)
            return;
        if (ms < lastFastForwardedToMs)
            HandleTimeGoingBackwards(lastFastForwardedToMs - ms);
        while (NextExpirationEvent is { } next && next.ExpirationMs <= ms)
        {
            FastForwardAreasToMs(gameInFocus, next.ExpirationMs);
            next.ExpireNow();
        }
        FastForwardAreasToMs(gameInFocus, ms);
    }

    /// <summary>The player turns to this world.</summary>
    public virtual void SwitchFocusTo()
    {
        isPaused = false;
        Game.Outside.worldInFocus = this;
    }

    public virtual void SwitchFocusFrom()
    {
        Game.Outside.worldInFocus = null;
        isPaused = true;
        IsDirty = true;
    }

    /// <summary>Looks for the boost that ends first; of two, the shops' order decides.</summary>
    internal void SetNextBoostToExpire()
    {
        nextBoostToExpire = null;
        foreach (var config in shopManager.AllConfigs)
            foreach (var boost in config.activeBoosts)
                if (nextBoostToExpire == null || boost.expirationMs < nextBoostToExpire.expirationMs)
                    nextBoostToExpire = boost;
    }

    /// <summary>The clock went back by so much: everything under way keeps the time that it had left.</summary>
    protected virtual void HandleTimeGoingBackwards(long ms)
    {
        foreach (var area in areas)
            area.HandleTimeGoingBackwards(ms);
        foreach (var config in shopManager.AllConfigs)
            foreach (var boost in config.activeBoosts)
                boost.expirationMs -= ms;
        skewMs += ms;
    }

    void FastForwardAreasToMs(bool gameInFocus, long ms)
    {
        foreach (var area in areas)
            area.FastForwardToMs(gameInFocus, ms);
        lastFastForwardedToMs = ms;
    }
}
