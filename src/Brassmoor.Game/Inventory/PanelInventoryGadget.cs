using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A machine or a helper that the player owns, and what it is good for.</summary>
public sealed class PanelInventoryGadget : RowTile
{
    readonly Label name = new(Type.Name) { LetterSize = 76, Align = Align.Left, Wraps = false };
    readonly Label description = new(Type.Body) { LetterSize = 58, Align = Align.Left, VerticalAlign = VerticalAlign.Top };
    readonly Bar progressBar = new(Ramp.Leaf) { IsActive = false };
    readonly Label textTime = new(Type.Label) { LetterSize = 50, Wraps = false };

    /// <param name="picture">As large as its place at the left.</param>
    /// <param name="button">At the right, where there is more to see.</param>
    public PanelInventoryGadget(Node picture, BouncyButton? button = null)
    {
        Box = Box.Row(392);
        picture.Box = Box.UpperLeft(36, 26, 346, 330);
        progressBar.Add(textTime);
        Children = [picture, name, description, progressBar];
        if ((Button = button) == null)
            return;
        button!.Box = Box.At(new(1, 0.5f), 172, 172, -130, 6);
        Add(button);
    }

    public BouncyButton? Button { get; }

    public void Show(LocText name, LocText description)
    {
        (this.name.Text, this.description.Text) = (name, description);
        var right = Button is { IsActive: true } ? 250 : 44;
        progressBar.Box = Box.Inset(416, 300, right, 34);
        this.name.Box = Box.Inset(416, 34, right, 266);
        this.description.Box = Box.Inset(416, 130, right, progressBar.IsActive ? 100 : 30);
    }

    /// <summary>It works for a while, or needs one.</summary>
    public void ShowTime(float progress, string time)
    {
        progressBar.IsActive = true;
        (progressBar.Value, textTime.Plain) = (progress, time);
    }

    public void HideTime() => progressBar.IsActive = false;
}
