using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A golden arrow at the edge of a street that is longer than the screen: further on there is a level that the player can buy.</summary>
public sealed class ShopSign : ZvButtonCircle
{
    const float Side = 152;

    readonly Image arrow = new(SpriteManager.upgradeArrow) { Tint = LevelUpButton.Gold };
    double since;

    public ShopSign() : base(new RoundFace(Ramp.Cream))
    {
        IsActive = false;
        Graphic.Add(arrow);
        OnClick = () => this.Town.Stage.ScrollToShop(Shop!);
    }

    /// <summary>To which it leads.</summary>
    public ShopScript? Shop { get; private set; }

    /// <summary>Called in every frame. What is out of sight for a moment only needs no sign.</summary>
    public void LeadTo(ShopScript? shop)
    {
        if (shop != Shop)
            (Shop, since, IsActive) = (shop, Screen!.Time, false);
        if (shop == null || IsActive || Screen!.Time < since + Beat.One)
            return;
        var isAbove = shop.WorldPosition.Y > 0;
        Box = Box.At(new(0.5f, isAbove ? 1 : 0), Side, Side, PlaceFor(shop, isAbove), isAbove ? -318 : 318);
        ((RoundFace)Graphic).Icon = shop.ShopState.world.ShopIcon(shop.ShopState.shopId);
        arrow.Box = Box.At(new(0.5f, isAbove ? 1 : 0), 96, 96);
        arrow.Angle = isAbove ? 0 : 180;
        IsActive = true;
        Motion.Play(Animations.AnimateZoomIn(this));
    }

    /// <summary>Beside the street, if the window has room for it there; else beside the goals, or between two buttons of the tray.</summary>
    float PlaceFor(ShopScript shop, bool isAbove)
    {
        var side = shop.Position.X < 0 ? -1 : 1;
        return Screen!.HasRoomBeside ? side * ((Screen.CanvasWidth / 2) + Beside.Gap + (Side / 2)) : isAbove ? 156 : side * 423;
    }

    /// <summary>It nods the way.</summary>
    protected override void LateFrame(float seconds) =>
        arrow.Position.Y = (arrow.Angle == 0 ? 1 : -1) * (10 + (12 * MathF.Abs(MathF.Sin((float)Screen!.Time * MathF.PI / Beat.Two))));
}
