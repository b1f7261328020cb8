using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>How far a node is from its rest in the middle of a gesture.</summary>
/// <param name="Grow">What is added to its scale.</param>
/// <param name="Turn">Degrees, against the clock.</param>
public readonly record struct Bearing(Vector2 Move = default, Vector2 Grow = default, float Turn = 0);
