namespace Brassmoor.Model;

/// <summary>
/// The game's one notion of now. It starts from the machine's clock, goes on by the length of the steps, and follows the
/// server's time as soon as that answers. What pays out by the clock asks <see cref="IsClockTrustable"/> first.
/// </summary>
public sealed partial class ZvTime(GameState game)
{
    /// <summary>A server's answer is believed for so long: 4 hours and 20 minutes.</summary>
    const double SecondsOfTrust = 15600;

    public readonly GameState Game = game;

    double deltaSeconds;
    long msAt0;

    /// <summary>Now, in Unix milliseconds. Changes once in each step.</summary>
    public long NowMs { get; private set; }

    /// <summary>A server's answer backs the clock.</summary>
    public bool IsClockTrustable { get; private set; }

    /// <summary>The clock became trustable in this very step.</summary>
    public bool IsFirstFrameOfClockTrustable { get; private set; }

    /// <summary>Seconds that this game has run, whatever the clock says: for pauses, waits and back-off.</summary>
    public double UnscaledTime { get; private set; }

    /// <summary>How many steps this game has made.</summary>
    public int FrameCount { get; private set; }

    public DateTimeOffset UtcNow => DateTimeOffset.FromUnixTimeMilliseconds(NowMs);

    /// <summary>Now, on the wall clock of the player's place.</summary>
    public DateTime LocalNow => ToLocal(NowMs);

    public double SecondsSinceUnscaledTime(double unscaledTime) => UnscaledTime - unscaledTime;

    public long SecondsSinceUnixTime(long unixTimeMs) => (NowMs - unixTimeMs) / 1000;

    public long MinutesSinceUnixTime(long unixTimeMs) => (NowMs - unixTimeMs) / 60000;

    public long SecondsUntilUnixTime(long unixTimeMs) => (unixTimeMs - NowMs) / 1000;

    public long MillisecondsSinceUnixTime(long unixTimeMs) => NowMs - unixTimeMs;

    public long MillisecondsUntilUnixTime(long unixTimeMs) => unixTimeMs - NowMs;

    public bool IsNowPastUnixTime(long startTimeMs) => NowMs >= startTimeMs;

    public bool IsNowBeforeUnixTime(long endTimeMs) => NowMs < endTimeMs;

    public bool IsNowBetweenUnixTimes(long startTimeMs, long endTimeMs) => startTimeMs <= NowMs && NowMs < endTimeMs;

    /// <summary>The instant lies on the player's present day. A saved one may be none at all.</summary>
    public bool IsMsToday(long unixTimeMs) =>
        unixTimeMs > NowMs - (2L * Constants.MillisecondsPerDay) && unixTimeMs < NowMs + (2L * Constants.MillisecondsPerDay)
        && ToLocal(unixTimeMs).Date == LocalNow.Date;

    /// <summary>An instant as date and time of the player's place; what is no instant, as its number.</summary>
    public string MsToString(long unixTimeMs) => unixTimeMs <= 0 ? $"{unixTimeMs}" : ToLocal(unixTimeMs).ToString("g", Loc.currentCultureInfo);

    DateTime ToLocal(long ms) =>
        TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeMilliseconds(ms), Game.Surroundings.Machine.LocalTimeZone).DateTime;

    /// <summary>Lets the given seconds pass.</summary>
    internal void Step(double seconds)
    {
        FrameCount++;
        UnscaledTime += seconds;
        if (msAt0 == 0)
            msAt0 = Game.Surroundings.Machine.GetUtcNow().ToUnixTimeMilliseconds();
        else
            deltaSeconds += seconds;
        NowMs = msAt0 + (long)Math.Round(deltaSeconds * 1000);

        var wasTrustable = IsClockTrustable;
        IsClockTrustable = LastPingResponseMs > 0 && deltaSeconds < SecondsOfTrust;
        IsFirstFrameOfClockTrustable = IsClockTrustable && !wasTrustable;

        if (!Game.Outside.firstForegroundFrame)
            ActiveSecondsSinceLastPing += seconds;
        if (ShouldPingServer)
            GetTimeFromServer();
    }
}
