namespace Brassmoor.Model;

/// <summary>When a shop becomes faster or slower, the share of its run that is done stays.</summary>
public sealed partial class ShopState
{
    (float Share, long Ms)? savedRun;

    /// <summary>How much of the run under way is done. Above 1 it waits for the next step to be paid.</summary>
    public float RunPct => GetRunPctAtMs(area.NowOrEndMs);

    public float GetRunPctAtMs(long ms) => IsShopStopped ? 0 : (float)Math.Max(0, ms - runStartMs) / RunTimeMsLong;

    /// <summary>Call it before the speed changes, and <see cref="LoadRunPct"/> after.</summary>
    public void SaveRunPct()
    {
        var now = area.NowOrEndMs;
        savedRun = (GetRunPctAtMs(now), now);
    }

    public void LoadRunPct()
    {
        if (savedRun is not { } saved)
            Game.Server.SendGenericMessage("LoadRunPct without SaveRunPct", $"area {area.id}, shop {shopId}");
        else if (IsShopRunning)
            runStartMs = saved.Ms - (long)(RunTimeMs * saved.Share);
        savedRun = null;
    }
}
