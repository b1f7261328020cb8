namespace Brassmoor.Engine;

/// <summary>
/// A moment in the life of something that moves for ever. The game stays open for weeks, so what is taken from the time is taken in
/// double: a float would soon count in steps that one sees.
/// </summary>
public readonly record struct Moment(double Seconds)
{
    /// <summary>How far it is in a round of so many seconds, from 0 to 1.</summary>
    public float PartOf(double round) => (float)(Seconds / round % 1);

    /// <summary>Where something is that swings between -1 and 1.</summary>
    /// <param name="speed">In radians a second.</param>
    /// <param name="ahead">Of others with the same speed, in radians.</param>
    public float Swing(double speed, double ahead = 0) => (float)Math.Sin((Seconds * speed) + ahead);

    public static Moment operator +(Moment moment, double seconds) => new(moment.Seconds + seconds);
}
