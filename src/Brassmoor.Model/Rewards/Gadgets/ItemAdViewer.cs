namespace Brassmoor.Model;

/// <summary>The Zoviv IR: a television that pays for adverts with free boosts, so many each day.</summary>
public sealed partial class ItemAdViewer(GameState game) : Gadget(game)
{
    const int StageOfLesson = 8;

    /// <summary>The gems for which there is a reward without an advert, if that is offered.</summary>
    public const int BypassWithGemsCost = 15;

    /// <summary>The earliest instant of the next reward.</summary>
    public long nextAvailableTimeMs;

    /// <summary>When the last reward was claimed, and how many that day.</summary>
    public long lastAdViewerMs = -1;
    public int adViewsToday;

    protected override LocKey Name => "Zoviv IR";

    public override string GetDescription(int level) =>
        Loc.S("Peer inside to earn <color=!highlight>free boosts</color> on randomly selected shops!");

    /// <summary>It stands on the tray of a stage.</summary>
    public bool IsUsable => IsUnlocked
        && (Game.Player.HighestUnlockedStageId > StageOfLesson || Game.WorldManager.World1.Stage(StageOfLesson) is { numStartsEver: > 0 });

    public int MaxAdsPerDay => Game.ABTestManager.Get<ABTest_2020_11_16_Mon>().MaxZovivIRAdsPerDay;

    public int MinSecondsBetweenAds => Game.ABTestManager.Get<ABTest_2020_11_16_Mon>().ZovivIRCooldownSeconds;

    /// <summary>How many rewards are left today. A clock that was turned back to another day makes none of them missing.</summary>
    public int NumAvailableAds => Game.ZvTime.IsMsToday(lastAdViewerMs) ? Math.Max(0, MaxAdsPerDay - adViewsToday) : MaxAdsPerDay;

    /// <summary>How long until the next reward: to the end of the pause after the last one, or to midnight.</summary>
    public long MsUntilNextAd => NumAvailableAds > 0 ? MsUntilCooldownEnds : Math.Max(MsUntilCooldownEnds, MsUntilMidnight);

    public bool ShouldFreeBoostBeOfferedNow => MsUntilNextAd == 0;

    /// <summary>Awake: there is a free boost to be had, and a server that says what day it is.</summary>
    public bool IsFreeBoostAvailable => Game.ZvTime.IsClockTrustable && ShouldFreeBoostBeOfferedNow;

    /// <summary>Never more than the pause itself, wherever the clock stood when it began.</summary>
    long MsUntilCooldownEnds =>
        Math.Min(Math.Max(nextAvailableTimeMs, Game.ZvTime.NowMs) - Game.ZvTime.NowMs, (long)MinSecondsBetweenAds * Constants.MillisecondsPerSecond);

    long MsUntilMidnight => (long)Math.Ceiling((Game.ZvTime.LocalNow.Date.AddDays(1) - Game.ZvTime.LocalNow).TotalMilliseconds);
}
