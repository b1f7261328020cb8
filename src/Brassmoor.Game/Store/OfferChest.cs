using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The chest that stands for an offer: the better the deal, the finer the chest. Its cloth has the offer's colour.</summary>
public class OfferChest : Node
{
    readonly Image imageChest = new() { KeepsAspect = true }, imageChestTint = new() { KeepsAspect = true };
    readonly Image imageChestLock = new() { KeepsAspect = true }, imagePrize = new() { KeepsAspect = true, Angle = 8 };

    public OfferChest() => Children = [imageChest, imageChestTint, imageChestLock, imagePrize];

    /// <summary>Lies on top of the gems and coins in an open chest.</summary>
    public Picture? Prize { set => imagePrize.Picture = value; }

    /// <summary>The colour of its cloth.</summary>
    public Vector4 Cloth { set => imageChestTint.Tint = value; }

    public void SetToValueMultiplier(decimal valueMultiplier, bool isOpen)
    {
        var tier = TierOf(valueMultiplier);
        imageChest.Picture = (isOpen ? SpriteManager.offerChestsOpen : SpriteManager.offerChestsClosed)[tier];
        imageChestTint.Picture = (isOpen ? SpriteManager.offerChestsOpenTint : SpriteManager.offerChestsClosedTint)[tier];
        imageChestLock.Picture = SpriteManager.offerChestsClosedLock[tier];
        imageChestLock.IsActive = !isOpen;
        imagePrize.IsActive = isOpen;
        var middle = new Vector2(0.5f, 0.52f + (0.038f * tier)); // finer chests are higher
        imagePrize.Box = Box.Fill with { AnchorMin = middle - new Vector2(0.2f, 0.15f), AnchorMax = middle + new Vector2(0.2f, 0.15f) };
    }

    /// <summary>What has no multiplier is something special.</summary>
    internal static int TierOf(decimal valueMultiplier) => valueMultiplier switch { <= 1 or >= 4 => 3, >= 3 => 2, >= 2 => 1, _ => 0 };
}
