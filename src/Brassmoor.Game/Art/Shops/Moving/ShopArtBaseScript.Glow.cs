/*
 * Pulses a shop's light in one of two tints until told to stop. SetGlowing records the wanted type
 * and passes on to BeginGlow or EndGlow, which share sequenceGlow, the endless fade in and out.
 */
using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The light around a shop that waits for something: for a boost, or for a tap.</summary>
public abstract partial class ShopArtBaseScript
{
    static readonly Vector4 colorGlowBoostUse = new(1, 1, 189 / 255f, 1), colorGlowInactive = new(1, 124 / 255f, 124 / 255f, 1);

    Sequence? sequenceGlow;

    /// <summary>The light, where an art has one.</summary>
    protected Image? imageShopGlow { get; init; }

    public ShopGlowType currentGlowType { get; private set; }

    public void SetGlowing(ShopGlowType type, bool animate)
    {
        var before = currentGlowType;
        currentGlowType = type;
        // Repeating a type leaves its pulse undisturbed, but None always goes through, so a second
        // call without animation can cut short a light that is still fading.
        if (imageShopGlow == null || (type == before && type != ShopGlowType.None))
            return;
        if (type == ShopGlowType.None)
            EndGlow(fades: animate && before != ShopGlowType.Inactive);
        else
            BeginGlow(imageShopGlow, type == ShopGlowType.BoostUse ? colorGlowBoostUse : colorGlowInactive);
    }

    void BeginGlow(Image light, Vector4 colour)
    {
        // The old pulse must go first, or two would set the same Alpha.
        sequenceGlow.KillIfNecessary(autoComplete: false);
        (light.Tint, light.Alpha) = (colour, 0);
        sequenceGlow = Motion.Play(new Sequence().Append(light.FadeTo(1, Beat.One)).Append(light.FadeTo(0, Beat.One)));
        sequenceGlow.LoopInfinitely();
    }

    void EndGlow(bool fades)
    {
        if (fades && sequenceGlow.IsAlive())
        {
            // No Alpha is set here: the round ends with its own fade to 0.
            sequenceGlow!.EndLooping(immediate: false);
            return;
        }
        sequenceGlow.KillIfNecessary(autoComplete: false);
        imageShopGlow!.Alpha = 0;
    }
}
