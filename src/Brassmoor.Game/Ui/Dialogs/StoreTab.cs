namespace Brassmoor.Game;

/// <summary>The tabs of the store, from the left.</summary>
public enum StoreTab
{
    Featured,
    Gems,
    Warps,
    Boosts,
    Extras,
}
