namespace Brassmoor.Model;

/// <summary>What the player's own save keeps of live events.</summary>
public sealed partial class EventsService
{
    internal DatabaseSubcontainer Save() => new() { fw = [.. featureWindows.Where(window => window.IsWorthKeeping).Select(window => window.SaveRow())] };

    /// <summary>An event may be over since; the server still knows it by its id.</summary>
    internal void Load(DatabaseSubcontainer saved)
    {
        foreach (var row in saved.fw.DistinctBy(row => row.id))
            (row.hcr ? Add(row.id) : FetchFeatureWindow(row.id)).LoadRow(row);
    }

    /// <summary>
    /// What is over, claimed and listed no more is gone for good, and its world with it. A dialog may still tell of that, so it goes when
    /// none is open.
    /// </summary>
    void ForgetWhatIsOver()
    {
        if (listed == null || !Game.Outside.isMapQuiet)
            return;
        foreach (var window in featureWindows.FindAll(window => window.IsOver && !listed.Contains(window.Id) && window.World is not { IsInFocus: true }))
        {
            featureWindows.Remove(window);
            if (window.World != null)
                Game.WorldManager.Drop(window.World);
        }
        listed = null;
    }
}
