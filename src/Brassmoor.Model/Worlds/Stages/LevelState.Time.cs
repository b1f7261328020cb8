namespace Brassmoor.Model;

/// <summary>The stage's clock. A stage races the clock only until it is beaten for the first time.</summary>
public sealed partial class LevelState
{
    const long MsPerMinute = Constants.MillisecondsPerMinute;

    /// <summary>Milliseconds of this play that do not count.</summary>
    public long numMsPaused;

    /// <summary>Minutes bought for this play.</summary>
    public int extensionMinutes;

    /// <summary>Seconds of this play that the stage was on the screen.</summary>
    public float numActiveSeconds;

    public bool IsTimed => config.timeLimitMinutes > 0 && !HasEverBeenBeat;

    /// <summary>The first race of all must not be lost: it cannot be given up, and the smallest extension is a gift.</summary>
    public bool IsFirstRace => world is World1 && area.IsSagaRun
        && this == world.areas.SelectMany(area => area.stages).FirstOrDefault(stage => stage.config.timeLimitMinutes > 0);

    /// <summary>How long a play may take.</summary>
    public long timeLimitMs => config.timeLimitMinutes < 1 ? 0 : (config.timeLimitMinutes + extensionMinutes) * MsPerMinute;

    /// <summary>The instant at which this play expires; -1 = never.</summary>
    public long TimeLimitMs => IsTimed ? startTimeMs + numMsPaused + timeLimitMs : -1;

    public bool HasTimeRemaining => !IsInProgress || !IsTimed || area.NowOrEndMs < TimeLimitMs;

    /// <summary>How long this play has run, or did run.</summary>
    public long ActiveMsSinceStart => IsStarted ? (HasEnded ? completionTimeMs : area.NowOrEndMs) - numMsPaused - startTimeMs : 0;

    /// <summary>How long until the stage, or its event, is over by the clock; the largest number = never.</summary>
    public long MsRemainingUntilPoof
    {
        get
        {
            var end = Math.Min(IsTimed ? TimeLimitMs : Constants.Never, world.RunOrFeatureExpirationMs);
            return end == Constants.Never ? end : end - Game.ZvTime.NowMs;
        }
    }

    public int SecondsRemainingUntilPoof =>
        MsRemainingUntilPoof == Constants.Never ? int.MaxValue : (int)(MsRemainingUntilPoof / 1000);

    /// <summary>Seconds until the last shop stands still; -1 when none runs, none ever stops, or the time is up before.</summary>
    public int SecondsUntilStopped
    {
        get
        {
            var now = area.NowOrEndMs;
            var seconds = Status != StageStatus.Playing ? 0
                : shopStates.Where(s => s.IsShopRunning && !s.hasInfiniteEnergy).Select(s => (s.StopMs - now) / 1000).DefaultIfEmpty().Max();
            var stopMs = now + (seconds * 1000);
            return seconds <= 0 || (IsTimed && TimeLimitMs < stopMs) || world.RunEndMs < stopMs ? -1 : (int)seconds;
        }
    }

    /// <summary>What only happens while the player looks at the stage.</summary>
    internal void StepOnScreen(double seconds)
    {
        if (Status == StageStatus.Playing)
            numActiveSeconds += (float)seconds;
        foreach (var shop in shopStates)
            shop.RecoverTapRush(seconds);
        if (!world.isPaused && area.IsInProgress)
            area.CheckForWelcomeBackDialog();
    }

    /// <summary>Lets the shops on the screen live on to the given instant.</summary>
    internal void FastForwardToMs(long ms)
    {
        var sum = 0.0;
        foreach (var shop in shopStates)
        {
            var coins = shop.FastForwardToMs(ms, out var runs);
            if (runs < 1)
                continue;
            sum += coins;
            Game.Audience.RunsCompleted(shop, runs, coins);
        }
        if (sum > 0)
            area.AddCoins(sum, inFocus: !area.IsLongAway);
    }

    /// <summary>A span of the world's time that does not count for this stage: all that is under way moves along.</summary>
    internal void HandlePauseMs(long ms)
    {
        // The first trusted time may set the clock back; what was under way has moved already.
        if (ms <= 0)
            return;
        numMsPaused += ms;
        foreach (var shop in shopStates)
            shop.Shift(ms);
    }

    /// <summary>Adds time. An expired play goes on where it stopped.</summary>
    public void ExtendEndTimeByMinutes(int minutes)
    {
        if (!IsTimed)
        {
            Game.Server.SendGenericMessage($"Trying to extend an untimed level: {id} by {minutes} minutes");
            return;
        }
        if (IsStarted)
            HandlePauseMs(world.lastFastForwardedToMs - TimeLimitMs);
        extensionMinutes += minutes;
        world.IsDirty = true;
    }

    public int ExtraTimeMinutes(BoostType type) => type switch
    {
        BoostType.LevelExtension1 => config.extraTimeMinutes1,
        BoostType.LevelExtension2 => config.extraTimeMinutes2,
        BoostType.LevelExtension3 => config.extraTimeMinutes3,
        _ => ReportNoExtension(type),
    };

    public int ExtraTimeGemCost(BoostType type) => type switch
    {
        BoostType.LevelExtension1 => config.extraTimeGemCost1,
        BoostType.LevelExtension2 => config.extraTimeGemCost2,
        BoostType.LevelExtension3 => config.extraTimeGemCost3,
        _ => ReportNoExtension(type),
    };

    int ReportNoExtension(BoostType type)
    {
        Game.Server.SendGenericMessage($"Not an extension of a stage: {type}");
        return 0;
    }
}
