using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Where a sheet is, or where it goes.</summary>
public enum UISheetState { Unset, Top, MoveToTop, Bottom, MoveToBottom, Offscreen, MoveToOffscreen }

/// <summary>
/// One of several sheets that lie over each other in a dialog: a banner that can be tapped, below it a list, and perhaps a button at
/// its foot. It is up, or only its banner shows at the bottom, or it is off the screen.
/// </summary>
public abstract partial class UISheet : Node
{
    /// <summary>The strip with the title, which stays visible when the sheet is down.</summary>
    public const float BannerHeight = 240;

    const float FootHeight = 290;

    readonly BouncyButton buttonBanner;
    readonly Image imageIcon = new() { Box = Box.At(new(0, 0.5f), 156, 156, 150, 28), KeepsAspect = true };
    readonly Label textHeader = new(Type.Title) { Wraps = false, Align = Align.Left, Box = Box.Inset(260, 20, 70, 66) };

    /// <param name="foot">What the button at its foot says; without it there is none.</param>
    protected UISheet(LocText header, Picture icon, Ramp ramp, LocText? foot = null)
    {
        (Box, IsActive, imageIcon.Picture, textHeader.Text) = (Box.Row(0), false, icon, header);
        ScrollRect = new(Rows) { Box = Box.Inset(0, BannerHeight, 0, foot == null ? 0 : FootHeight) };
        buttonBanner = new(new SheetBanner(ramp) { Children = [imageIcon, textHeader] }, () => Controller.HandleBannerTap(this)) { Box = Box.Row(BannerHeight) };
        Children = [new Sheet(), ScrollRect, buttonBanner];
        if (foot is { } words) Add(ButtonBottom = new(words, () => Controller.HandleBottomButtonTap(this)) { Box = Box.At(new(0.5f, 0), 1000, 200, 0, 150) });
    }

    /// <summary>The dialog in which it lies.</summary>
    public IUISheetController Controller { get; set; } = null!;

    public UISheetState State { get; private set; }

    /// <summary>The place at which its dialog has it; -1 while it is off the screen. The dialog writes it.</summary>
    public int CurrentPlace = -1;

    /// <summary>The place at which it belongs.</summary>
    public abstract int Place { get; }

    public GreenButton? ButtonBottom { get; }

    public Picture Icon { set => imageIcon.Picture = value; }

    public LocText Header { set => textHeader.Text = value; }

    protected ScrollView ScrollRect { get; }

    /// <summary>What scrolls.</summary>
    protected Node Rows { get; } = new() { Box = Box.Row(0) };

    /// <summary>How much its lower edge keeps from that of the panel.</summary>
    protected virtual float OffsetMinY => 0;

    /// <summary>Puts it away without a move.</summary>
    public virtual void Reset()
    {
        Controller.DeactivateUISheet(this);
        (State, IsActive) = (UISheetState.Offscreen, false);
    }

    /// <summary>It has left the screen.</summary>
    protected virtual void Cleanup() { }
}

/// <summary>A dialog with several sheets. It says which one lies where.</summary>
public interface IUISheetController
{
    /// <summary>The height of the room in which the sheets lie.</summary>
    float PanelHeight { get; }

    /// <summary>How far below the top of the room a sheet lies when it is up.</summary>
    float GetYOffsetForPlace(int place);

    /// <summary>It comes onto the screen.</summary>
    void ActivateUISheet(UISheet sheet);

    /// <summary>It has left the screen.</summary>
    void DeactivateUISheet(UISheet sheet);

    void HandleBannerTap(UISheet sheet);

    void HandleBottomButtonTap(UISheet sheet);
}
