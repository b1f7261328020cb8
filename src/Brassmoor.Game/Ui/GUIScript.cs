using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The dialogs, one above the other.</summary>
public sealed partial class GUIScript : Node
{
    int numThingsBlockingTouches;

    public bool HasOpenDialogs => false;

    /// <summary>A dialog is opening or closing.</summary>
    public bool IsAnimating => false;

    /// <summary>Nothing can be tapped until whoever calls this takes it back.</summary>
    public void BlockAllTouches() => numThingsBlockingTouches++;

    /// <param name="source">Who took it, for the report when there was nothing to take back.</param>
    public void UnblockAllTouches(string source)
    {
        if (numThingsBlockingTouches > 0) numThingsBlockingTouches--;
        else this.Town.Game.Server.SendGenericMessage($"UnblockAllTouches called but would set numThingsBlockingTouches to -1, source: {source}");
    }
}
