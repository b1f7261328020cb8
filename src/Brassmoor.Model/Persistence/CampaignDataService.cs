namespace Brassmoor.Model;

/// <summary>
/// Decides when the game is saved. Nobody else writes: whoever changes something marks the player or the world dirty, and
/// what is dirty is written at the end of a step, at most every three seconds. A deed may change the player and the world around
/// him, science and research for one; so these two always go together, whichever of them is dirty. And whoever plays does
/// something all the time, so while he does, nobody has to mark anything.
/// </summary>
public sealed class CampaignDataService(GameState game)
{
    const double SecondsBetweenSaves = 3;

    public readonly GameState Game = game;

    readonly SaveWriter writer = new(game.Surroundings);
    readonly SaveUploader uploader = new(game);
    double lastSaveTime;
    bool hasEverSaved, isServerWaiting;
    double? stoppedAllowingSavesTime;
    List<Action> waiting = [];

    /// <summary>The makers can try things out that leave no trace, here and in live events.</summary>
    public bool SettingsAllowSaving = true;

    /// <summary>Why the last save failed. The game goes on trying, and the player has heard of it.</summary>
    public StorageTrouble Trouble { get; private set; }

    /// <summary>Nothing forbids saving: neither the error screen nor a cloud save on its way in.</summary>
    public bool CodeStateAllowsSaving => stoppedAllowingSavesTime == null;

    public bool IsAllowedToSave => Game.isPlayerLoaded && Game.Outside.isStartupComplete
        && CodeStateAllowsSaving && SettingsAllowSaving && !Game.CloudSaveData.HasToDealWithConflict;

    public bool IsAnythingDirty => Game.Player.IsDirty
        || Game.WorldManager is { TutorialWorld.IsDirty: true } or { World1.IsDirty: true } or { World2.IsDirty: true };

    /// <summary>Has the player and the world in focus saved soon.</summary>
    public void MarkFocusAsDirty()
    {
        Game.Player.IsDirty = true;
        Game.Outside.worldInFocus?.IsDirty = true;
    }

    public void MarkEverythingAsClean()
    {
        Game.Player.IsDirty = false;
        foreach (var world in Game.WorldManager.sagaWorlds)
            world.IsDirty = false;
    }

    /// <summary>
    /// Does something once all that has happened up to now is on the disk, such as telling the server that it was received. It comes in
    /// a later step, but at once in a game that leaves no trace, and never if the game ends before.
    /// </summary>
    public void WhenSaved(Action then)
    {
        if (Game.Surroundings.Storage == null)
        {
            then();
            return;
        }
        waiting.Add(then);
        Game.Player.IsDirty = true; // so that there is a save soon
    }

    /// <summary>Suspends saving, for good unless a cloud load allows it again.</summary>
    public void DisallowSaves()
    {
        if (stoppedAllowingSavesTime is { } earlier && earlier != Game.ZvTime.UnscaledTime)
            Game.Server.SendGenericMessage("Disallowing Saves more than once", $"{earlier:F4}");
        stoppedAllowingSavesTime = Game.ZvTime.UnscaledTime;
    }

    public void AllowSavesAgain() => stoppedAllowingSavesTime = null;

    /// <summary>Saves if anything is dirty, and with <paramref name="forceFocus"/> in any case; then the server gets it at once.</summary>
    public void PerformSave(bool forceFocus)
    {
        if (!IsAllowedToSave || !(forceFocus || IsAnythingDirty))
            return;
        lastSaveTime = Game.ZvTime.UnscaledTime;
        if (forceFocus)
            Game.Outside.worldInFocus?.IsDirty = true;
        var parts = PartsToSave().Select(Take).ToList();
        hasEverSaved = true;
        MarkEverythingAsClean();
        if (Game.Surroundings.Storage != null)
        {
            writer.Write(Game.Player.UserGuid, parts, waiting);
            waiting = [];
        }
        else
            Game.EventsService.SaveAlong();
        uploader.Add(parts, isUrgent: forceFocus || isServerWaiting);
        isServerWaiting = false;
    }

    /// <summary>Saves the player and all his worlds, whatever the makers' tools say.</summary>
    public void SaveEverythingImmediately()
    {
        var wasAllowed = SettingsAllowSaving;
        SettingsAllowSaving = Game.Player.IsDirty = true;
        foreach (var world in Game.WorldManager.sagaWorlds)
            world.IsDirty = true;
        PerformSave(forceFocus: true);
        SettingsAllowSaving = wasAllowed;
    }

    /// <summary>Has the next save uploaded at once: the server will be asked for something that it can only know from there.</summary>
    internal void UploadSoon() => (Game.Player.IsDirty, isServerWaiting) = (true, true);

    /// <summary>Puts a game from the cloud in the place of the saved one, which is set aside. One that cannot be played replaces nothing.</summary>
    internal StorageTrouble ReplaceSave(string playerGuid, PlayerFullDataContainer data)
    {
        var containers = new IContainer?[] { data.p, data.t, data.w1, data.w2 }.OfType<IContainer>().ToList();
        SavedPart[] parts = [.. containers.Select(part => new SavedPart(part.Code, SaveJson.ToText(part)))];
        if (!GameState.CanLoad(Game.Surroundings, containers))
            return StorageTrouble.NothingInCloud;
        writer.Write(playerGuid, parts, [], replacesAll: true);
        return FinishWriting();
    }

    /// <summary>Waits until all that was saved is on the disk, and tells how that went. The last thing before the game ends.</summary>
    public StorageTrouble FinishWriting()
    {
        writer.Finish();
        while (writer.TryTakeOutcome(out var outcome))
            Trouble = outcome.Trouble;
        return Trouble;
    }

    /// <summary>The end of a step: hears how earlier saves went, and saves what is due.</summary>
    internal void Step()
    {
        while (writer.TryTakeOutcome(out var outcome))
            HandleOutcome(outcome);
        if (CodeStateAllowsSaving) // else another game may be on its way here, and the news is of that one
            foreach (var news in Game.Surroundings.Storage?.TakeNews() ?? [])
                Game.Audience.HandleStorageTrouble(news);

        var sinceLastSave = Game.ZvTime.SecondsSinceUnscaledTime(lastSaveTime);
        if (sinceLastSave > SecondsBetweenSaves && !writer.IsBusy)
        {
            if (Game.Outside.isPlayerActive || sinceLastSave > Game.ServerConfig.secondsBetweenCampaignSaves)
                MarkFocusAsDirty();
            PerformSave(false);
        }
        if (IsAllowedToSave)
            uploader.Step();
    }

    bool HasPrologueFile => Game.Surroundings.Storage?.FileExists("t", FileType.Data) != false;

    IEnumerable<IContainer> PartsToSave()
    {
        var (worlds, saved) = (Game.WorldManager, Game.SaveData);
        yield return saved.player;
        if (Game.ABTestManager.Get<ABTest_Tutorials>().UseTutorialWorld ? MustSave(worlds.TutorialWorld) : !HasPrologueFile)
            yield return saved.tutorial;
        if (MustSave(worlds.World1))
            yield return saved.world1;
        if (MustSave(worlds.World2))
            yield return saved.world2;

        // The first save has all that there is: the last upload before the program was killed may not have arrived.
        bool MustSave(World world) => world.IsDirty || world.IsInFocus || (!hasEverSaved && world.lastFastForwardedToMs > 0);
    }

    SavedPart Take(IContainer part)
    {
        part.SaveIntoContainer(Game);
        return new(part.Code, SaveJson.ToText(part));
    }

    /// <summary>A save that failed is soon tried again, and the player hears of it once.</summary>
    void HandleOutcome(SaveOutcome outcome)
    {
        var trouble = outcome.Trouble;
        if (trouble == StorageTrouble.None)
        {
            Game.EventsService.SaveAlong();
            foreach (var then in outcome.Waiting)
                then();
        }
        else
            WaitOn(outcome.Waiting);
        var isNew = trouble != Trouble && trouble != StorageTrouble.None;
        Trouble = trouble;
        if (isNew)
            Game.Audience.HandleStorageTrouble(trouble);
    }

    void WaitOn(IReadOnlyList<Action> actions)
    {
        waiting.InsertRange(0, actions);
        MarkFocusAsDirty();
    }
}
