using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>
/// Notes what the player does, if he wants that, and not before he has agreed to the terms. Where it happened is told by the
/// world, the area and the stage; 0 is none.
/// </summary>
public sealed partial class AnalyticsEvents(GameState game) : IAudience
{
    bool isPlayerNoted;
    long? retentionDay;

    bool IsOn => game.Outside.isStartupComplete && game.Surroundings.Analytics != null;

    /// <summary>The player looks at another screen, or is back at the same one.</summary>
    /// <param name="place">How far he is in the world to which it belongs.</param>
    public void SetCurrentScreen(string name, string place) => Log("screen_view", ("screen_name", name), ("screen_class", place));

    /// <summary>The server says that the player belongs to a group.</summary>
    internal void LogConversion(string name) => Log(name);

    internal void Step()
    {
        if (!IsOn)
            return;
        if (!isPlayerNoted)
            NotePlayer();
        if (game.ZvTime.IsClockTrustable && game.Player.createdAtMs > 0)
            NoteRetentionDay((game.ZvTime.NowMs - game.Player.createdAtMs) / Constants.MillisecondsPerDay);
    }

    void NotePlayer()
    {
        isPlayerNoted = true;
        SetUserProperty("user_id", game.Player.UserGuid);
        SetUserProperty("saga_stage", $"{game.Player.HighestUnlockedStageId}");
        SetUserProperty("gems", $"{game.Inventory.gems}");
    }

    /// <summary>Days since the player was created, by a clock that a server backs.</summary>
    void NoteRetentionDay(long day)
    {
        if (retentionDay == day)
            return;
        retentionDay = day;
        SetUserProperty("retention_day", $"{day}");
    }

    void SetUserProperty(string name, string value) => Log("user_property", ("name", name), ("value", value));

    /// <summary>Notes an event at the place that the player looks at.</summary>
    void LogHere(string name, params ReadOnlySpan<(string Name, JsonNode? Value)> parameters) => Log(name,
    [
        .. parameters,
        ("world_id", game.Outside.worldIdInFocus),
        ("dideda_id", game.Outside.areaInFocus?.id ?? 0),
        ("stage_id", game.Outside.stageIdInFocus),
    ]);

    void Log(string name, params ReadOnlySpan<(string Name, JsonNode? Value)> parameters)
    {
        if (!IsOn)
            return;
        var details = new JsonObject();
        foreach (var (parameter, value) in parameters)
            details[parameter] = value;
        game.Surroundings.Analytics!.Write(new()
        {
            ["time"] = $"{game.ZvTime.UtcNow:yyyy-MM-ddTHH:mm:ssZ}",
            ["event"] = name,
            ["parameters"] = details,
        });
    }
}
