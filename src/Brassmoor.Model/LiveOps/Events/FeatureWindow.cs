namespace Brassmoor.Model;

/// <summary>
/// A live event: what the server tells of it, the files that dress it, what the player has done in it, and the world in which
/// it is played. Screens read its answers, never the records behind them.
/// </summary>
public sealed partial class FeatureWindow(GameState game, int id)
{
    public readonly GameState Game = game;

    /// <summary>Each time that an event comes back it has another one.</summary>
    public readonly int Id = id;

    /// <summary>Null until the server has told of it.</summary>
    public FeatureWindowDefinition? definition { get; private set; }

    public long StartTimeMs { get; private set; }
    public long EndTimeMs { get; private set; }

    // The player's deeds that his own save keeps.
    public bool HasSeenAssetBundle { get; private set; }
    public bool HasSeenEventStart { get; private set; }
    public bool HasClaimedRewards { get; private set; }
    public bool HasEverDownloadedAssetBundle { get; private set; }

    /// <summary>Where it is played; null until its bundle is on this machine and the server has told what the player did there.</summary>
    public EventWorld? World { get; private set; }

    public int WorldId => WorldManager.WorldIdFromFeatureWindowId(Id);
    public string WorldCode => definition?.world_code ?? "";
    public string InternalName => definition is { } told ? $"{told.world_code}-{told.event_key}" : $"id {Id}";
    public string Name => Loc.S(eventWorldConfig?.name ?? "");

    public bool HasStarted => Game.ZvTime.NowMs >= StartTimeMs;
    public bool HasEnded => definition != null && Game.ZvTime.NowMs >= EndTimeMs;
    public bool IsInProgress => definition != null && HasStarted && !HasEnded;

    /// <summary>This version of the game is one of those for which the event is made.</summary>
    public bool IsClientCompatible => definition?.config.clientVersionSupport?.IsCompatible(GameState.clientVersion) == true;

    public int MinClientVersion => definition?.config.clientVersionSupport?.MinClientVersion ?? 0;

    /// <summary>It can be shown: its pictures and its name are there.</summary>
    public bool IsShowable => Icon != null && MarketingJpg != null && eventWorldConfig != null && !HasClaimedRewards;

    /// <summary>It belongs on the list of events: it is not over, or its rewards wait.</summary>
    public bool ShouldShow => IsShowable && (!HasEnded || HasClaimableRewards);

    /// <summary>Nothing but its bundle may be missing.</summary>
    public bool IsPlayable => IsShowable && IsClientCompatible && labConfiguration != null && zoneConfiguration != null && AssetBundleVersion.Length > 0;

    public int StartingRunMinutes => definition?.config.startingRunMinutes ?? LiveEventDefinition.Untimed;
    public bool AreRunsTimed => StartingRunMinutes != LiveEventDefinition.Untimed;

    /// <summary>How long a run takes; the whole event, if runs are not timed.</summary>
    public string DurationString => ClockFormatter.FormatMsFullWordsDayHourMinute(
        !AreRunsTimed ? EndTimeMs - StartTimeMs : (long)RunDurationMinutes * Constants.MillisecondsPerMinute, 3);

    /// <summary>A run of the player's is there, and the event is not over.</summary>
    public bool IsJoinedToEvent => IsPlayable && SaveData.rd.st > 0 && !HasEnded;

    /// <summary>How much the screens would like to show this event first.</summary>
    public float SelectionPriority =>
        !IsPlayable ? 0
        : World is { IsInFocus: true } ? 100
        : HasEnded ? HasClaimableRewards ? 75 : -25
        : IsJoinedToEvent ? 50 : 0;

    /// <summary>For trials; until the server tells of it again.</summary>
    internal void EndAt(long ms) => EndTimeMs = ms;

    /// <summary>The player looks at the event: what he sees now is no news any more.</summary>
    public void MarkAsSeen()
    {
        var (seenBundle, seenStart) = (HasSeenAssetBundle || AssetBundleVersion.Length > 0, HasSeenEventStart || HasStarted);
        if ((seenBundle, seenStart) == (HasSeenAssetBundle, HasSeenEventStart))
            return;
        (HasSeenAssetBundle, HasSeenEventStart) = (seenBundle, seenStart);
        Game.Player.IsDirty = true;
    }
}
