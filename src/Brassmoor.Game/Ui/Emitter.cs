using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Throws sparks: stars, fireworks, coins.</summary>
public sealed class Emitter(GameScript town)
{
    /// <summary>One star from a random point inside a part of a node's box, in fractions of it.</summary>
    public void Star(Node parent, Node position, float xMin, float xMax, float yMin, float yMax) => _ = town;

    /// <summary>A burst of stars from the middle of a node.</summary>
    public void StarLevelUnlockGroup(Node parent, Node target, int count) => _ = town;
}
