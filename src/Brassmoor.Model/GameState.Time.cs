namespace Brassmoor.Model;

public sealed partial class GameState
{
    /// <summary>Lets the given seconds pass: the only way in which the game moves. While an error is told, only reports do.</summary>
    public void Step(double seconds)
    {
        Server.Line.Step(seconds);
        ZvTime.Step(seconds);
        Server.Step();
        if (Server.IsClientErrorHandling)
            return;
        EventsService.Step();
        FastForwardGameToMs(ZvTime.NowMs);
        ItemVariableReward.Step();
        Outside.levelInFocus?.StepOnScreen(seconds);
        TutorialManager.LateStep(seconds);
        PurchaseService.Step();
        OffersEngine.Step();
        AnalyticsEvents.Step();
        CampaignDataService.Step();
    }

    /// <summary>
    /// Lets the game live on to the given instant: only the world in focus. The others catch up in one step when the player
    /// turns to them; their labs stand still, but for those of the live events that he has joined.
    /// </summary>
    void FastForwardGameToMs(long ms)
    {
        var isWatched = !Outside.firstForegroundFrame;
        Outside.firstForegroundFrame = false;
        foreach (var world in WorldManager.EventWorlds)
            if (world is { IsJoinedToEvent: true, IsInFocus: false })
                FastForwardLabToMs(world, isWatched: false, ms);
        if (Outside.worldInFocus is not { } here)
            return;
        FastForwardLabToMs(here, isWatched && !ZvTime.IsFirstFrameOfClockTrustable, ms);
        here.FastForwardToMs(isWatched, ms);
    }

    /// <summary>Science is worth gems, so it is earned only by a clock that the server backs.</summary>
    void FastForwardLabToMs(World world, bool isWatched, long ms)
    {
        if (ZvTime.IsClockTrustable && world is { isPaused: false, lab: { IsUnlocked: true } lab })
            lab.FastForwardToMs(isWatched, ms);
    }
}
