using Brassmoor.Engine;

namespace Brassmoor.Game;

public abstract partial class BaseDialogScript
{
    const float Top = 130, Side = 56, Gap = 28, Bottom = 76;

    /// <summary>Sentences need more air than rows.</summary>
    const float AroundText = 32;

    readonly DialogCard? card;

    /// <summary>
    /// What stands on its card, from top to bottom; the card is as high as it needs. A ribbon lies on the upper edge. A row without
    /// a width of its own is as wide as the card, a text as high as its lines.
    /// </summary>
    protected IReadOnlyList<Node> Content
    {
        init
        {
            Add(card = new DialogCard { Children = value });
            HandleDialogSizeChange();
        }
    }

    /// <summary>Something on the card has come, gone or changed its height. Each opening does this by itself.</summary>
    public void HandleDialogSizeChange()
    {
        if (card == null) return;
        var layout = new LayoutTool(Top, Bottom);
        foreach (var part in card.Children)
        {
            if (!part.IsActive) continue;
            if (part is Ribbon) part.Box = Box.At(new(0.5f, 1), part.Width, part.Height, 0, -14);
            else Place(ref layout, part);
        }
        Box.SizeDelta.Y = layout.CurrentHeight - Gap;
    }

    static void Place(ref LayoutTool layout, Node part)
    {
        ref var box = ref part.Box;
        if (box is { AnchorMin.X: 0, AnchorMax.X: 1 }) box.SizeDelta.X = -2 * Side;
        if (part is not TextNode text)
        {
            layout.SetY(part, part.Height + Gap);
            return;
        }
        (box.AnchorMin.Y, box.AnchorMax.Y, box.SizeDelta.Y) = (1, 1, text.PreferredHeight);
        layout.PadY(AroundText);
        layout.SetY(part, part.Height + AroundText + Gap);
    }
}
