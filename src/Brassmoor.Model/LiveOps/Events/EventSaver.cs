namespace Brassmoor.Model;

/// <summary>Brings the record of an event's world to the server, one save after the other. What has not arrived is sent again.</summary>
sealed class EventSaver(EventWorld world)
{
    double lastSaveTime, lastTryTime = double.NegativeInfinity;
    double? firstFailedTryTime;

    public bool IsBusy { get; private set; }

    /// <summary>All that was done there has arrived.</summary>
    public bool IsDone => !world.IsDirty && !IsBusy;

    public double SecondsSinceSave => Time.SecondsSinceUnscaledTime(lastSaveTime);
    public double SecondsSinceTry => Time.SecondsSinceUnscaledTime(lastTryTime);

    /// <summary>For so long the server has taken nothing, though it was asked.</summary>
    public double SecondsOfFailure => firstFailedTryTime is { } time ? Time.SecondsSinceUnscaledTime(time) : 0;

    ZvTime Time => world.Game.ZvTime;

    public void Send()
    {
        if (!world.Game.CampaignDataService.SettingsAllowSaving)
            return;
        (IsBusy, lastTryTime) = (true, Time.UnscaledTime);
        firstFailedTryTime ??= lastTryTime;
        var request = new UpdateUserFeatureWindowDataRequest(world.Game, world.FeatureWindow, world.Save());
        world.IsDirty = false;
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
