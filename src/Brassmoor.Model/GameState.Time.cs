namespace Brassmoor.Model;

public sealed partial class GameState
{
    /// <summary>Lets the given seconds pass: the only way in which the game moves.</summary>
    public void Step(double seconds)
    {
        Server.Line.Step(seconds);
        ZvTime.Step(seconds);
        Server.Step();
        FastForwardGameToMs(ZvTime.NowMs);
        Outside.levelInFocus?.StepOnScreen(seconds);
        TutorialManager.LateStep(seconds);
        CampaignDataService.Step();
    }

    /// <summary>
    /// Lets the game live on to the given instant: only the world in focus. The others catch up in one step when the player
    /// turns to them; their labs stand still.
    /// </summary>
    void FastForwardGameToMs(long ms)
    {
        var isWatched = !Outside.firstForegroundFrame;
        Outside.firstForegroundFrame = false;
        if (Outside.worldInFocus is not { } world)
            return;
        // Science is worth gems, so it is earned only by a clock that the server backs.
        if (ZvTime.IsClockTrustable && world is { isPaused: false, lab: { IsUnlocked: true } lab })
            lab.FastForwardToMs(isWatched && !ZvTime.IsFirstFrameOfClockTrustable, ms);
        world.FastForwardToMs(isWatched, ms);
    }
}
