using Brassmoor.Engine;

namespace Brassmoor.Game;

public abstract partial class BaseDialogScript
{
    const float Top = 130, Side = 56, Gap = 28, Bottom = 76;

    /// <summary>Sentences need more air than rows.</summary>
    const float AroundText = 32;

    readonly DialogCard? card;

    /// <summary>
    /// What stands on its card, from top to bottom; the card is as high as it needs. Ribbon, gems and close button lie on its edge. A row
    /// without a width of its own is as wide as the card, a text as high as its lines.
    /// </summary>
    protected IReadOnlyList<Node> Content
    {
        init => Add(card = new DialogCard { Children = value, FadesAsOne = true });
    }

    /// <summary>The card itself, for those that show something else without it for a while.</summary>
    protected Node Card => card!;

    /// <summary>What a card needs besides its one row.</summary>
    protected static float EmptyHeight => Top + Bottom;

    /// <summary>Something on the card has come, gone or changed its height. Each opening does this by itself.</summary>
    public virtual void HandleDialogSizeChange()
    {
        if (card == null)
            return;
        var layout = new LayoutTool(Top, Bottom - Gap);
        for (var i = 0; i < card.Children.Count; i++)
            if (card.Children[i].IsActive)
                Place(ref layout, card.Children[i]);
        var grown = layout.CurrentHeight - Box.SizeDelta.Y;
        Box.SizeDelta.Y += grown;
        Box.Position.Y += grown * (Box.Pivot.Y - 0.5f); // around its middle, not around the control from which it came
    }

    /// <summary>Gives what scrolls the height that the screen has for it. The card is laid out after that.</summary>
    protected virtual void FitScreen() { }

    /// <summary>It is open, and the window has got another shape or the texts another language.</summary>
    internal void FitAgain()
    {
        LieWhereBuilt();
        FitScreen();
        HandleDialogSizeChange();
    }

    void Place(ref LayoutTool layout, Node part)
    {
        ref var box = ref part.Box;
        if (part is CloseButton or GemsOnDialog)
            return;
        if (part is Ribbon ribbon)
        {
            box = Box.At(new(0.5f, 1), ribbon.PreferredWidth, ribbon.Height, 0, -14);
            return;
        }
        if (box is { AnchorMin.X: 0, AnchorMax.X: 1 })
            box.SizeDelta.X = -2 * Side;
        if (part is TextNode text)
            PlaceText(ref layout, text);
        else
            layout.SetY(part, part.Height + Gap);
    }

    static void PlaceText(ref LayoutTool layout, TextNode text)
    {
        ref var box = ref text.Box;
        (box.AnchorMin.Y, box.AnchorMax.Y, box.SizeDelta.Y) = (1, 1, text.PreferredHeight);
        layout.PadY(AroundText);
        layout.SetY(text, text.Height + AroundText + Gap);
    }
}
