namespace Brassmoor.Model;

/// <summary>What was earned while the player was away.</summary>
public sealed partial class Area
{
    const int MinimumSecondsOfCoinsForWelcomeBackDialog = 30;

    /// <summary>When the player last looked at the area's stage, in the world's time.</summary>
    public long lastVisitedMs;

    public long SecondsSinceLastVisit => (Game.ZvTime.NowMs - lastVisitedMs) / 1000;

    /// <summary>For how long the shops worked while he was away; -1 when some still do.</summary>
    public long MsUntilShopsFellAsleep
    {
        get
        {
            var last = -1L;
            foreach (var shop in shopStates)
            {
                if (shop.fellAsleepMs > lastVisitedMs)
                    last = Math.Max(last, shop.fellAsleepMs);
                else if (shop.IsShopRunning)
                    return -1;
            }
            return last == -1 ? -1 : last - lastVisitedMs;
        }
    }

    /// <summary>The player was away for long, and finds coins when he comes back to the street.</summary>
    public bool HasCoinsForReturn =>
        CoinsInWaiting > 0 && IsLongAway && currentStage is { Status: StageStatus.Playing, HasTimeRemaining: true } && HasMoreContent;

    /// <summary>It is enough to make something of it, and nothing is in the way.</summary>
    public bool ShouldShowWelcomeBackDialog =>
        HasCoinsForReturn
        && CoinsInWaiting > currentStage!.CoinsPerSecond * MinimumSecondsOfCoinsForWelcomeBackDialog
        && Game.Outside is { isInTutorialMode: false, isAdvertPending: false };

    internal bool IsLongAway =>
        SecondsSinceLastVisit >= Game.ABTestManager.Get<ABTest_2020_11_16_Mon>().WelcomeBackMinTimeAwayMins * Constants.SecondsPerMinute;

    /// <summary>While the player looks at the stage: pays out what waits, silently or with a welcome. During an advert it waits on.</summary>
    internal void CheckForWelcomeBackDialog()
    {
        if (ShouldShowWelcomeBackDialog)
        {
            Game.Audience.CoinsWaiting(this);
            return;
        }
        if (IsLongAway && Game.Outside.isAdvertPending)
            return;
        lastVisitedMs = world.lastFastForwardedToMs;
        if (CoinsInWaiting > 0)
            TransferCoinsInWaiting();
    }

    /// <summary>The welcome is over.</summary>
    public void ReleaseCoinsInWaiting()
    {
        TransferCoinsInWaiting();
        lastVisitedMs = world.lastFastForwardedToMs;
    }

    /// <summary>
    /// The welcome pays twice, and at once: whoever ends the game before he has collected loses nothing, and finds nothing that he could
    /// double again.
    /// </summary>
    public void DoubleCoinsInWaiting()
    {
        AddCoins(CoinsInWaiting, inFocus: false);
        ReleaseCoinsInWaiting();
        world.IsDirty = true;
    }
}
