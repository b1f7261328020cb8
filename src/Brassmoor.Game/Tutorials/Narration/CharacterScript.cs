using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The portrait of somebody, who blinks now and then. Zuviv U wears what the player bought for him.</summary>
public class CharacterScript : Node
{
    const float BlinkTime = 0.13f;

    static readonly (CosmeticType Cosmetic, Picture Picture)[] wardrobe =
    [
        (CosmeticType.ZudozJacket, SpriteManager.zudozAccessoryJacket),
        (CosmeticType.ZudozChain, SpriteManager.zudozAccessoryChain),
        (CosmeticType.ZudozRing, SpriteManager.zudozAccessoryRing),
        (CosmeticType.ZudozShades, SpriteManager.zudozAccessoryShades),
        (CosmeticType.ZudozMinerHat, SpriteManager.zudozAccessoryMinerHat),
    ];

    readonly Image imageCharacter = new();
    readonly Image[] accessories = [.. wardrobe.Select(piece => new Image(piece.Picture) { IsActive = false })];
    Picture? portrait, blinking;

    public CharacterScript()
    {
        IgnoresTouches = true;
        Children = [new SequenceChain(SequenceLink.Loop(Blink)) { Children = [imageCharacter] }, .. accessories];
    }

    /// <summary>The face that is shown; null for nobody.</summary>
    public CharacterExpression? Expression { get; private set; }

    public void SetCharacterExpression(CharacterExpression? expression, ItemZudozBank closet)
    {
        Expression = expression;
        portrait = expression == null ? null : Pictures.Find(expression.Bundle, expression.ImagePath);
        blinking = portrait == null ? null : Pictures.Blinking(portrait);
        imageCharacter.Picture = portrait;
        RefreshUI(closet);
    }

    Sequence Blink(Node _, Rand rand) =>
        new Sequence().Wait(rand.FloatFrom(1, 5)).Append(Tween.Each(BlinkTime, part => imageCharacter.Picture = part < 1 ? blinking : portrait));

    /// <summary>Something was bought, taken off or put on.</summary>
    public void RefreshUI(ItemZudozBank closet)
    {
        for (var i = 0; i < accessories.Length; i++)
            accessories[i].IsActive = Expression is { HasAccessories: true } && closet.IsWearing(wardrobe[i].Cosmetic);
    }
}
