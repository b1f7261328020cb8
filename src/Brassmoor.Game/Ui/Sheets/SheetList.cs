using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What scrolls on a sheet: rows, one below the other, each as high as it says and as wide as the screen allows.</summary>
public sealed class SheetList() : ScrollView(new Node { Box = Box.Row(0) })
{
    internal const float Side = 44;
    const float Gap = 24;

    /// <summary>No ribbon and no picture reaches further beyond its row.</summary>
    const float Overhang = 120;

    public Node Rows => Content;

    /// <summary>Begins at its top again.</summary>
    public void Rewind()
    {
        Stop();
        Rows.Position.Y = 0;
    }

    /// <summary>A row has come, gone or changed its height.</summary>
    public void LayOut()
    {
        var layout = new LayoutTool(Gap, Gap);
        for (var i = 0; i < Rows.Children.Count; i++)
        {
            var row = Rows.Children[i];
            if (!row.IsActive)
                continue;
            if (row.Box is { AnchorMin.X: 0, AnchorMax.X: 1 })
                row.Box.SizeDelta.X = -2 * Side;
            layout.SetY(row, row.Height + Gap);
        }
        Rows.Box.SizeDelta.Y = layout.CurrentHeight;
    }

    /// <summary>What lies beyond the edges costs nothing.</summary>
    protected override void LateFrame(float seconds)
    {
        base.LateFrame(seconds);
        var (top, height) = (Rows.Position.Y, Height);
        for (var i = 0; i < Rows.Children.Count; i++)
        {
            var row = Rows.Children[i];
            var y = -row.Position.Y - top;
            row.Pose.IsHidden = y > height + Overhang || y + row.Height < -Overhang;
        }
    }
}
