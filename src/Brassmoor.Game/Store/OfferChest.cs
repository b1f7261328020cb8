using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The chest that stands for an offer: the better the deal, the finer the chest. Its cloth has the offer's colour.</summary>
public class OfferChest : Node
{
    readonly Image imageChest = new() { KeepsAspect = true }, imageChestTint = new() { KeepsAspect = true };
    readonly Image imageChestLock = new() { KeepsAspect = true };

    public OfferChest() => Children = [imageChest, imageChestTint, imageChestLock];

    /// <summary>The colour of its cloth.</summary>
    public Vector4 Cloth { set => imageChestTint.Tint = value; }

    public void SetToValueMultiplier(decimal valueMultiplier, bool isOpen)
    {
        var tier = TierOf(valueMultiplier);
        imageChest.Picture = (isOpen ? SpriteManager.offerChestsOpen : SpriteManager.offerChestsClosed)[tier];
        imageChestTint.Picture = (isOpen ? SpriteManager.offerChestsOpenTint : SpriteManager.offerChestsClosedTint)[tier];
        imageChestLock.Picture = SpriteManager.offerChestsClosedLock[tier];
        imageChestLock.IsActive = !isOpen;
    }

    /// <summary>What has no multiplier is something special.</summary>
    internal static int TierOf(decimal valueMultiplier) => valueMultiplier switch { <= 1 or >= 4 => 3, >= 3 => 2, >= 2 => 1, _ => 0 };
}
