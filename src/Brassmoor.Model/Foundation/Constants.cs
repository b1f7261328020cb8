namespace Brassmoor.Model;

public static class Constants
{
    public const int SecondsPerMinute = 60;
    public const int SecondsPerHour = 3600;
    public const int SecondsPerDay = 86400;

    public const int MillisecondsPerSecond = 1000;
    public const int MillisecondsPerMinute = 60_000;
    public const int MillisecondsPerHour = 3_600_000;
    public const int MillisecondsPerDay = 86_400_000;

    /// <summary>The instant of what never ends.</summary>
    public const long Never = long.MaxValue;
}
