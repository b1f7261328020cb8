namespace Brassmoor.Model;

/// <summary>
/// Hands the server what was saved, at a slower pace than the disk gets it. Each time goes all that was saved since the last
/// upload that has arrived.
/// </summary>
internal sealed class SaveUploader(GameState game)
{
    readonly Dictionary<string, SavedPart> waiting = [];
    double lastUploadTime = double.NegativeInfinity;
    bool isUrgent, isUnderway;

    public void Add(IEnumerable<SavedPart> parts, bool isUrgent)
    {
        foreach (var part in parts)
            waiting[part.Code] = part;
        this.isUrgent |= isUrgent;
        Step();
    }

    /// <summary>
    /// Uploads what waits when its time has come: one at a time, so that none overtakes another. While another saved game may
    /// take the place of this one, it stays here.
    /// </summary>
    public void Step()
    {
        if (waiting.Count == 0 || isUnderway || !game.CampaignDataService.IsAllowedToSave || !game.ZvTime.IsClockTrustable || !game.Server.CanMakeRequests)
            return;
        if (isUrgent || game.ZvTime.SecondsSinceUnscaledTime(lastUploadTime) > game.ServerConfig.secondsBetweenCampaignSaves)
            Upload();
    }

    void Upload()
    {
        SavedPart[] parts = [.. waiting.Values];
        waiting.Clear();
        (lastUploadTime, isUrgent, isUnderway) = (game.ZvTime.UnscaledTime, false, true);
        new UpdateCampaignDataRequest(game, parts).Send(isSuccess => HandleAnswer(parts, isSuccess));
    }

    /// <summary>What has not arrived goes along with the next upload, unless it was saved again meanwhile.</summary>
    void HandleAnswer(SavedPart[] parts, bool isSuccess)
    {
        isUnderway = false;
        if (isSuccess && !game.CloudSaveData.HasToDealWithConflict)
            return;
        foreach (var part in parts)
            waiting.TryAdd(part.Code, part);
    }
}
