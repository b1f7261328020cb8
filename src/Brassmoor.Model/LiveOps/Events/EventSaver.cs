namespace Brassmoor.Model;

/// <summary>
/// Brings the record of an event's world to the server, one save after the other. What has not arrived is sent again. One deed may change
/// the event and the player's purse: so each record lies in the player's own save before the server gets it.
/// </summary>
sealed class EventSaver(EventWorld world)
{
    double lastSaveTime, lastTryTime = double.NegativeInfinity;
    double? firstFailedTryTime;
    string? packed;

    public bool IsBusy { get; private set; }

    /// <summary>All that was done there has arrived.</summary>
    public bool IsDone => !world.IsDirty && !IsBusy && packed == null;

    /// <summary>It waits for the player's save.</summary>
    public bool IsPacked => packed != null;

    public double SecondsSinceSave => Time.SecondsSinceUnscaledTime(lastSaveTime);
    public double SecondsSinceTry => Time.SecondsSinceUnscaledTime(lastTryTime);

    /// <summary>For so long the server has taken nothing, though it was asked.</summary>
    public double SecondsOfFailure => firstFailedTryTime is { } time ? Time.SecondsSinceUnscaledTime(time) : 0;

    ZvTime Time => world.Game.ZvTime;

    /// <summary>The player is being saved: writes the world into its record, which goes along. False when the server has it already.</summary>
    public bool Pack()
    {
        if (IsDone)
            return false;
        var record = world.Save();
        if (world.IsDirty)
            (packed, world.IsDirty) = (record, false);
        return true;
    }

    public void Send()
    {
        if (!world.Game.CampaignDataService.SettingsAllowSaving)
            return;
        (IsBusy, lastTryTime) = (true, Time.UnscaledTime);
        firstFailedTryTime ??= lastTryTime;
        if (packed == null)
            (packed, world.IsDirty) = (world.Save(), false);
        var request = new UpdateUserFeatureWindowDataRequest(world.Game, world.FeatureWindow, packed);
        packed = null;
        request.Send(isSuccess =>
        {
            IsBusy = false;
            if (isSuccess && !world.Game.CloudSaveData.HasToDealWithConflict)
                (lastSaveTime, firstFailedTryTime) = (Time.UnscaledTime, null);
            else
                world.IsDirty = true;
        });
    }
}
