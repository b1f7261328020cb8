using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>
/// Lays out the map of a live event: the road goes up in rows of three, to the right and to the left in turn, and then to the portal. The
/// laboratory stands across from that, so high that the map's buttons leave it free.
/// </summary>
public static class EventMap
{
    const float width = 1440, foot = 560, pitch = 520, rise = 180, edge = 270;
    const int stagesInRow = 3;

    public static EventConfiguration Make(int numStages)
    {
        var rows = (numStages + stagesInRow - 1) / stagesInRow;
        var top = foot + (rows * pitch);
        return new()
        {
            mapHeight = top + 1120,
            mapLevelBlobs = [.. Enumerable.Range(0, numStages).Select(Place)],
            labLocalPosition = new() { x = 330, y = top + 400 },
            labSize = 430,
            portalLocalPosition = new() { x = 1110, y = top + 580 },
            portalSize = 340,
        };
    }

    static MapLevelBlobConfiguration Place(int stage)
    {
        var (row, column) = (stage / stagesInRow, stage % stagesInRow);
        var along = column / (stagesInRow - 1f);
        var x = edge + ((width - (2 * edge)) * along);
        return new() { x = row % 2 == 0 ? x : width - x, y = foot + (row * pitch) + (rise * along * along) };
    }
}
