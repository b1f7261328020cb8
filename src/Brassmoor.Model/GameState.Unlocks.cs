namespace Brassmoor.Model;

/// <summary>What the player has come to know, and may find on the screen.</summary>
public sealed partial class GameState
{
    /// <summary>The player looks at the world in which his story began.</summary>
    public bool IsInStartWorld => WorldManager.World1.UsesPrologue ? Outside.worldInFocus is TutorialWorld : Outside.worldInFocus is World1;

    /// <summary>Gems mean something to him.</summary>
    public bool AreGemsUnlocked =>
        WorldManager.World1.lab is { IsUnlocked: true } || BoostManager.AreShopBoostsUnlocked || BoostManager.areTimeWarpsUnlocked
        || Inventory.gems > 0 || !IsInStartWorld;
}
