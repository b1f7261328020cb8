using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// Something on a map that is much higher than the screen. It is there only while it can be seen, and its pictures are asked
/// for when the view comes near.
/// </summary>
/// <param name="reach">How far it reaches up and down from its position.</param>
sealed class MapThing(Node node, float reach)
{
    /// <summary>Even in a swift swipe this takes a third of a second.</summary>
    const float Near = 2600;

    bool isAskedFor;

    /// <param name="bottom">The part of the map that is seen.</param>
    public void Show(float bottom, float top)
    {
        var y = node.Position.Y;
        var isSeen = y - reach < top && y + reach > bottom;
        if (isSeen != node.IsActive)
            node.IsActive = isSeen;
        var isNear = y - reach < top + Near && y + reach > bottom - Near;
        if (isNear && !isAskedFor)
            node.Screen!.Prepare(node);
        isAskedFor = isNear;
    }
}
