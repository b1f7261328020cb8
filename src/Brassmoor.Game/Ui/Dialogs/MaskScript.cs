using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Lies behind a dialog over the whole window: it catches the taps beside the dialog and dims what is below.</summary>
public class MaskScript : Flat, IPressable
{
    /// <summary>How dark a dimmed screen is.</summary>
    public const float DimAlpha = 0.575f;

    public static readonly Vector4 Night = Colour.Hex(0x2A0A6A);

    public MaskScript() => (Box, Tint, Alpha, Touchable) = (Box.Wide, Night, 0, true);

    /// <summary>The alpha to which it fades.</summary>
    public float AlphaTarget;

    /// <summary>It fades away and then goes back to its pool.</summary>
    public bool ReadyToReturnToPool;

    /// <summary>The dialog before it, if there is one.</summary>
    public BaseDialogScript? Dialog;

    public virtual void Click(Pointer pointer) => Dialog?.OnMaskTouch();
}
