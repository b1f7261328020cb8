using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>What Zuviv U has on. It lies over a picture of him.</summary>
sealed class Wardrobe : Node
{
    static readonly (CosmeticType Cosmetic, Picture Picture)[] pieces =
    [
        (CosmeticType.ZudozJacket, SpriteManager.zudozAccessoryJacket),
        (CosmeticType.ZudozChain, SpriteManager.zudozAccessoryChain),
        (CosmeticType.ZudozRing, SpriteManager.zudozAccessoryRing),
        (CosmeticType.ZudozShades, SpriteManager.zudozAccessoryShades),
        (CosmeticType.ZudozMinerHat, SpriteManager.zudozAccessoryMinerHat),
    ];

    readonly Image[] accessories = [.. pieces.Select(piece => new Image(piece.Picture) { IsActive = false })];

    public Wardrobe() => Children = accessories;

    /// <summary>The light in which he stands.</summary>
    public Vector4 Light
    {
        set
        {
            foreach (var accessory in accessories)
                accessory.Tint = value;
        }
    }

    /// <param name="closet">Null for somebody else: he wears nothing of this.</param>
    public void Show(ItemZudozBank? closet)
    {
        for (var i = 0; i < accessories.Length; i++)
            accessories[i].IsActive = closet?.IsWearing(pieces[i].Cosmetic) == true;
    }
}
