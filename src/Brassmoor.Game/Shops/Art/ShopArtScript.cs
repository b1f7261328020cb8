using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// The art of every shop that has none of its own: its building as a whole. It breathes while it works, and jumps a little when
/// a run is paid.
/// </summary>
public sealed class ShopArtScript : ShopArtBaseScript
{
    /// <summary>Runs shorter than this are too many to jump for.</summary>
    const float ShortestJoy = 0.9f;

    readonly Image imageShopBounce;
    readonly Sequence breath;

    public ShopArtScript()
    {
        Children = [imageShopGlow = new() { Box = Overhanging, Alpha = 0 }, imageShopBounce = new() { Box = Overhanging }];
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

    public override void HandleUpdateLevel(int newLevel, bool animate)
    {
        base.HandleUpdateLevel(newLevel, animate);
        imageShopBounce.Picture = (newLevel < 1 ? Find("locked") : null) ?? Find("bounce");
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
