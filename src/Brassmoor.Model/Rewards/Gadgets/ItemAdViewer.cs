namespace Brassmoor.Model;

/// <summary>The Zoviv IR: a television that pays for adverts with free boosts.</summary>
public sealed partial class ItemAdViewer(GameState game) : Gadget(game)
{
    /// <summary>The earliest instant of the next reward.</summary>
    public long nextAvailableTimeMs;

    /// <summary>When the last reward was claimed, and how many that day.</summary>
    public long lastAdViewerMs = -1;
    public int adViewsToday;

    protected override LocKey Name => "Zoviv IR";

    public override string GetDescription(int level) =>
        Loc.S("Peer inside to earn <color=!highlight>free boosts</color> on randomly selected shops!");
}
