using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A list over the whole screen that slides up from below: the inventory, the store, the laboratory.</summary>
public abstract class SheetDialogScript : BaseDialogScript
{
    protected const float Side = 44;
    const float Header = 206, Gap = 24, RibbonWidth = 740, RibbonBesideGems = 540;

    /// <summary>Its title.</summary>
    protected readonly Ribbon Ribbon;

    /// <param name="showsGems">Something in it costs gems: they stand beside the title.</param>
    /// <param name="header">The height that the list leaves free above it.</param>
    protected SheetDialogScript(LocText title, bool showsGems = false, float header = Header)
    {
        (Box, IsFullScreen, ShowsGems) = (Box.Inset(0, 40, 0, 0), true, showsGems);
        ScrollRect = new(Rows) { Box = Box.Inset(0, header, 0, 0) };
        Ribbon = new(title) { Box = Box.At(new(0.5f, 1), showsGems ? RibbonBesideGems : RibbonWidth, 140, showsGems ? -290 : 0, -84) };
        foreach (var part in (Node[])[new Sheet(), ScrollRect, Ribbon, new CloseButton(CloseButtonClick) { Box = Box.At(Vector2.One, 128, 128, -88, -80) }]) Add(part);
    }

    protected LocText Title { set => Ribbon.Title = value; }

    protected ScrollView ScrollRect { get; }

    /// <summary>The list. Each child is a row, as high as it says and as wide as the screen allows.</summary>
    protected Node Rows { get; } = new() { Box = Box.Row(0) };

    public override void ActivateDialog(Node? pivotPoint = null)
    {
        ScrollRect.Stop();
        Rows.Position.Y = 0;
        this.Town.GUI.OpenDialog(this, DialogTransitionType.SlideFromBottomCenterGems);
    }

    public override void Close() => this.Town.GUI.CloseDialog(this, DialogTransitionType.SlideFromBottomCenterGems);

    public override void HandleDialogSizeChange()
    {
        var layout = new LayoutTool(Gap, Gap);
        for (var i = 0; i < Rows.Children.Count; i++)
        {
            var row = Rows.Children[i];
            if (!row.IsActive) continue;
            if (row.Box is { AnchorMin.X: 0, AnchorMax.X: 1 }) row.Box.SizeDelta.X = -2 * Side;
            layout.SetY(row, row.Height + Gap);
        }
        Rows.Box.SizeDelta.Y = layout.CurrentHeight;
    }
}
