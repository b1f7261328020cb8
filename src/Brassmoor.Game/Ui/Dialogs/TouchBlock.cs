namespace Brassmoor.Game;

/// <summary>While any of these is held nothing can be tapped. Each counts once, however often it is held or released.</summary>
/// <param name="source">Who holds it, for those who look for one that was forgotten.</param>
public sealed class TouchBlock(GUIScript gui, string source)
{
    public string Source => source;

    public bool IsHeld => gui.Holds(this);

    public void Hold() => gui.Hold(this);

    public void Release() => gui.Release(this);

    /// <summary>Releases it in the next frame: whoever waits for his turn on the screen has had it by then, and holds the touches himself.</summary>
    public void HandOver() => gui.HandOver(this);
}
