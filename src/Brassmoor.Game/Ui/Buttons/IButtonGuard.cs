namespace Brassmoor.Game;

/// <summary>Stands over all buttons: it may keep them from answering, and hears of each click before it takes effect.</summary>
interface IButtonGuard
{
    /// <summary>Buttons up to this layer cannot be tapped; null when all can.</summary>
    int? TapMaskOrder { get; }

    /// <summary>The button looks as bright as ever, and yet a tap on it would do nothing.</summary>
    bool Holds(BouncyButton button);

    void HandleClick(BouncyButton button);
}
