using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// The art of every shop that has none of its own: its building as a whole. It breathes while it works, and jumps a little when
/// a run is paid.
/// </summary>
public sealed class ShopArtScript : ShopArtBaseScript
{
    const float Dusk = 0.42f;

    readonly Image imageShopBounce;
    readonly Sequence breath;

    public ShopArtScript()
    {
        Children = [imageShopGlow = new() { Box = ShopPictures.Overhanging, Alpha = 0 }, imageShopBounce = new() { Box = ShopPictures.Overhanging }];
        breath = new Sequence()
            .Append(imageShopBounce.ScaleTo(new Vector2(1.012f, 0.982f), Beat.Half, Ease.InOutSine))
            .Append(imageShopBounce.ScaleTo(Vector2.One, Beat.Half, Ease.InOutSine));
    }

    public override void GetFromPool()
    {
        imageShopGlow!.Picture = Find("glow");
        base.GetFromPool();
    }

    public override void SetLightness(float value) => imageShopBounce.Tint = new(value, value, value, 1);

    /// <summary>A locked shop is a silhouette in the dusk: dark, but one sees what it will be.</summary>
    public override void HandleUpdateLevel(int newLevel, bool animate)
    {
        var locked = newLevel < 1 ? Find("locked") : null;
        imageShopBounce.Picture = locked ?? Find("bounce");
        if (locked != null) SetLightness(Dusk);
        else base.HandleUpdateLevel(newLevel, animate);
    }

    public override void HandleRuns(long runs)
    {
        if (shopState is { RunTimeSec: > ShortestJoy }) Hop();
    }

    protected override void LateFrame(float seconds)
    {
        if (CanBeginAnimation && shopState!.IsShopRunning) sequence = Motion.Play(breath);
    }

    Picture? Find(string kind) => world.Find($"/shops/{shopId}_{kind}.png");
}
