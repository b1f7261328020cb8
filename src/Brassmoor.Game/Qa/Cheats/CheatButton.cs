using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>A button that does something to the running game. It turns green when that is done.</summary>
sealed class CheatButton : ZvButtonRect
{
    readonly string caption;
    readonly Func<GameScript, bool>? isPossible;

    /// <param name="isPossible">Always, if left out.</param>
    public CheatButton(string caption, Action<CheatsScript> act, Func<GameScript, bool>? isPossible = null) : base(Ramp.Sky)
    {
        (this.caption, this.isPossible, Caption.LetterSize, Caption.Wraps) = (caption, isPossible, 52, false);
        OnClick = () =>
        {
            act(new(this.Town));
            Ramp = Ramp.Leaf;
        };
        Reset();
    }

    /// <summary>Something that this build does not do: it only reports that it was asked for, and says so.</summary>
    public CheatButton(string caption, string refused, Func<GameScript, bool>? isPossible = null) : this(caption, _ => { }, isPossible) => OnClick = () =>
    {
        new CheatsScript(this.Town).Refuse(refused);
        (Ramp, Caption.Text) = (Ramp.Brass, LocText.Verbatim("Only reported"));
    };

    /// <summary>As it was before it was tapped.</summary>
    public void Reset() => (Ramp, Caption.Text) = (Ramp.Sky, LocText.Verbatim(caption));

    public void Refresh()
    {
        var isInteractable = isPossible?.Invoke(this.Town) != false;
        if (isInteractable != IsInteractable)
            IsInteractable = isInteractable;
    }
}
