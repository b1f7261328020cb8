namespace Brassmoor.Model;

/// <summary>
/// Brings a save from the cloud onto this device. The local save stays until the other one is here and whole; then both
/// are swapped at once, and the game begins anew from the files.
/// </summary>
public sealed class CloudLoadService(GameState game) : ServerConnection(game)
{
    UserCloudSaveData? userDataToLoad;
    GetUserCampaignDataResponse? serverData;

    public bool IsCloudLoading => userDataToLoad != null;

    protected override bool CanSendRequests => IsCloudLoading;
    protected override bool RequiresTrustableClock => false;
    protected override int MaxActiveRequests => 1;
    protected override IReadOnlyList<int> BackoffSeconds => [0, 1, 1, 2, 3];

    /// <summary>The player has chosen this save. The screen should fade: what it shows may soon be gone.</summary>
    public void CloudLoadUser(UserCloudSaveData user)
    {
        Game.TutorialManager.DeactivateAll(FlowTaskKind.HandleCloudLoad);
        (userDataToLoad, serverData) = (user, null);
        Game.CampaignDataService.DisallowSaves();
        EnqueueRequest(new TakeSessionControlRequest(Game, user.um!.user_guid!));
        Game.Server.numCloudLoads++;
        if (!user.IsCurrentUser(Game))
            Game.Server.numTimesSwitchedUser++;
    }

    internal void HandleServerData(GetUserCampaignDataResponse answer) => serverData = answer;

    internal override void Step()
    {
        base.Step();
        if (userDataToLoad is { } user && serverData is { } data && Game.Outside is { isMapInFocus: false, levelInFocus: null })
            Finish(user, data);
    }

    void Finish(UserCloudSaveData user, GetUserCampaignDataResponse data)
    {
        serverData = null;
        var isSaveOnThisDevice = user.IsCurrentUser(Game) && user.IsCurrentDevice(Game);
        var trouble = isSaveOnThisDevice ? StorageTrouble.None : Replace(user.um!.user_guid!, data);
        if (!isSaveOnThisDevice && trouble == StorageTrouble.None)
            Game.Audience.HandlePlayerReplaced();
        else
            GoOn(trouble);
    }

    /// <summary>What the server keeps since the first versions has the form of those.</summary>
    StorageTrouble Replace(string playerGuid, GetUserCampaignDataResponse data)
    {
        var lost = new List<StorageTrouble>();
        var save = data.v1_data == null ? data.v2_data : data.v1_data.TryConvert(Game.Surroundings, lost);
        var trouble = save?.p == null ? StorageTrouble.NothingInCloud : Game.CampaignDataService.ReplaceSave(playerGuid, save);
        if (trouble == StorageTrouble.None)
            lost.ForEach(news => Game.Surroundings.Storage?.Tell(news));
        return trouble;
    }

    /// <summary>The game on this device is the one to play on with. The server meets it anew.</summary>
    void GoOn(StorageTrouble trouble)
    {
        if (Game.Server.connection.step > ServerSequenceStep.AuthUser)
            Game.Server.connection.step = ServerSequenceStep.AuthUser;
        userDataToLoad = null;
        Game.CloudSaveData.HasToDealWithConflict = false;
        Game.CampaignDataService.AllowSavesAgain();
        if (trouble != StorageTrouble.None)
            Game.Audience.HandleStorageTrouble(trouble);
    }
}
