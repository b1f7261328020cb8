using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Places the rows of a list one below the other, from the upper edge of what holds them.</summary>
/// <param name="topOffset">Free above the first row.</param>
/// <param name="bottomOffset">Free below the last one.</param>
public struct LayoutTool(float topOffset = 0, float bottomOffset = 0)
{
    float y = topOffset;

    /// <summary>The height that the list needs so far, both ends included.</summary>
    public readonly float CurrentHeight => y + bottomOffset;

    /// <summary>Puts a row here and goes on below it.</summary>
    /// <param name="height">Of the row with the gap below it; its own when left out.</param>
    public void SetY(Node row, float? height = null)
    {
        ref var box = ref row.Box;
        var own = row.Height;
        (box.AnchorMin.Y, box.AnchorMax.Y, box.SizeDelta.Y) = (1, 1, own);
        box.Position.Y = -y - (own * (1 - box.Pivot.Y));
        y += height ?? own;
    }

    public void PadY(float height) => y += height;
}
