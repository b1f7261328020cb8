namespace Brassmoor.Game;

/// <summary>A coin warp plays over the street: an open shop works in it without a pause, as if it had robots.</summary>
/// <param name="speedOfStripes">How the shops' bars rush by: the farther the warp reaches, the faster.</param>
public sealed class TimeRush(float speedOfStripes)
{
    /// <summary>The coins are there, and the counter is on its way to them.</summary>
    public bool IsRollingBack;

    /// <summary>Before and after the rush all stand still.</summary>
    public float SpeedOfStripes => IsRollingBack ? speedOfStripes : 0;
}
