namespace Brassmoor.Model;

/// <summary>Why the event on the screen stands still.</summary>
public enum EventPause
{
    None,
    ConnectingToServer,
    CantSaveData,
}

/// <summary>
/// The server keeps the only copy of what is played in an event. So it gets it often, and where it does not, the event waits. A run that is
/// over waits for nobody.
/// </summary>
public sealed partial class EventsService
{
    const double SecondsBetweenTries = 3, SecondsOfPatience = 45, SecondsAfterReturn = 8;

    /// <summary>How long the end of the game waits for the server.</summary>
    internal TimeSpan Patience = TimeSpan.FromSeconds(3);

    double lastForegroundTime;

    /// <summary>The event in focus waits for the server: the screen should say so.</summary>
    public EventPause Pause { get; private set; }

    /// <summary>
    /// The player's own save is written, and what he does in events, or buys for them at home, lies in it: now the server gets it too. It is
    /// the server's turn to be asked, so a record waits until the last answer has come.
    /// </summary>
    internal void SaveAlong()
    {
        foreach (var window in featureWindows)
            if (window.World is { Saver.IsPacked: true } world)
                SaveAlong(world);
    }

    void SaveAlong(EventWorld world)
    {
        if (Game.Server.IsConnected && !world.Saver.IsBusy)
            world.Saver.Send();
        else
            world.IsDirty = true;
    }

    /// <summary>
    /// The last thing before the game ends: waits a moment for the server, which has the only copy. After an error that copy is the only
    /// good one, and stays as it is.
    /// </summary>
    public void FinishSaving()
    {
        if (Game.Server.IsClientErrorHandling)
            return;
        var (machine, start) = (Game.Surroundings.Machine, Game.Surroundings.Machine.GetTimestamp());
        foreach (var world in Game.WorldManager.EventWorlds.OfType<EventWorld>())
            for (var tries = 0; tries < 2 && !world.Saver.IsDone && Patience - machine.GetElapsedTime(start) is { Ticks: > 0 } left; tries++)
            {
                if (!world.Saver.IsBusy)
                    world.Saver.Send();
                Game.Server.Line.Finish(left);
            }
    }

    void CareForWorlds()
    {
        if (Game.Outside.firstForegroundFrame)
            lastForegroundTime = Game.ZvTime.UnscaledTime;
        Pause = Game.Outside.worldInFocus is EventWorld { FeatureWindow: { IsRunInProgress: true, HasRunEnded: false }, IsRunOver: false } here
            ? PauseFor(here)
            : EventPause.None;
        foreach (var window in featureWindows)
            if (window.World is { } world)
                CareFor(world);
    }

    void CareFor(EventWorld world)
    {
        if (world.IsInFocus)
            world.isPaused = Pause != EventPause.None || !world.FeatureWindow.IsRunInProgress || world.FeatureWindow.HasRunEnded;
        var isDue = world.IsDirty
            || (world is { IsInFocus: true, isPaused: false } && world.Saver.SecondsSinceSave > Game.ServerConfig.secondsBetweenEventSaves);
        if (isDue && Game.Server.IsConnected && !world.Saver.IsBusy && world.Saver.SecondsSinceTry > SecondsBetweenTries)
            world.IsDirty = Game.Player.IsDirty = true;
    }

    /// <summary>Who has just come back gets a moment to find the server again.</summary>
    EventPause PauseFor(EventWorld world) =>
        !Game.Server.IsConnected ? EventPause.ConnectingToServer
        : world.Saver.SecondsOfFailure > SecondsOfPatience && Game.ZvTime.SecondsSinceUnscaledTime(lastForegroundTime) > SecondsAfterReturn
            ? EventPause.CantSaveData
        : EventPause.None;
}
