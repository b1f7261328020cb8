using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// Shows a new player who sits idle what he could tap next: a finger points at the most useful thing that has waited long enough.
/// After the first stages it never comes again.
/// </summary>
public sealed partial class TapPromptScript : Node
{
    const int LastStageWithHints = 14;

    /// <summary>The finger neither comes nor goes to something of another kind more often than this.</summary>
    const float RestBeforePointing = 4 * Beat.One, RestBeforeSwitching = 12 * Beat.One;

    static readonly TapLocation[] tapLocations =
    [
        .. Enumerable.Range(0, 6).Select(shop => new TapLocation(TapLocationType.RunShop, shop)),
        .. Enumerable.Range(0, 6).Select(shop => new TapLocation(TapLocationType.LevelUpShop, shop)),
        new(TapLocationType.Upgrades), new(TapLocationType.HighestStageUnlocked),
    ];

    /// <summary>For how long each place has waited for a tap.</summary>
    readonly float[] waited = new float[tapLocations.Length];
    TutorialTapperScript? finger;
    float sinceLastChange;

    /// <summary>Where the finger points, if it is there.</summary>
    public TapLocation? CurrentTapPromptLocation { get; private set; }

    GameState Game => this.Town.Game;
    Outside Outside => this.Town.Game.Outside;

    bool IsPaused => this.Town.IsSwitchingFocus || this.Town.Stage.IsAnimating || this.Town.Tutorials.IsInTutorialMode || this.Town.GUI.HasOpenDialogs
        || Outside.worldInFocus is null or { IsEvent: true } || Game.Player.HighestUnlockedStageId > LastStageWithHints
        || (Game.WorldManager.World1.UsesPrologue && Game.Player.HighestUnlockedStageId > 1);

    protected override void LateFrame(float seconds)
    {
        if (IsPaused) Reset();
        else Watch(seconds);
    }

    /// <summary>All places begin to wait anew.</summary>
    void Reset()
    {
        RemoveTapPrompt();
        Array.Clear(waited);
        if (this.Town.GUI.Open<UpgradesDialogScript>() != null) numUpgradesIgnored = Outside.areaInFocus!.claimableManager.NumUpgradesClaimable;
    }

    void Watch(float seconds)
    {
        sinceLastChange += seconds;
        ForgetLevelUpsAfterOne();
        for (var i = 0; i < tapLocations.Length; i++)
        {
            waited[i] = DoesLocationNeedTapped(tapLocations[i]) ? waited[i] + seconds : 0;
            if (waited[i] == 0 && tapLocations[i] == CurrentTapPromptLocation) RemoveTapPrompt();
        }
        Point(HighestPriorityTap());
    }

    /// <summary>A better place of the same kind does not take the finger away: it would never rest.</summary>
    void Point(TapLocation? best)
    {
        if (best == CurrentTapPromptLocation || best is not { } location) return;
        var isUrgent = location.Type == TapLocationType.Upgrades && Game.Player.HighestBeatLevelId < 6;
        if (CurrentTapPromptLocation is { } current)
        {
            if (location.Type == current.Type || (!isUrgent && sinceLastChange < RestBeforeSwitching)) return;
            RemoveTapPrompt();
        }
        else if (!isUrgent && sinceLastChange < RestBeforePointing) return;
        PromptTap(location);
    }

    void PromptTap(TapLocation location)
    {
        var (target, orientation, point) = PlaceOf(location);
        finger = this.Town.Pools.TutorialTapper.Get(this);
        finger.Init(target, orientation, point);
        (CurrentTapPromptLocation, sinceLastChange) = (location, 0);
    }

    void RemoveTapPrompt()
    {
        if (finger == null) return;
        this.Town.Pools.TutorialTapper.Return(finger);
        (finger, CurrentTapPromptLocation, sinceLastChange) = (null, null, 0);
    }

    (Node Target, TapperOrientation Orientation, Vector2 Point) PlaceOf(TapLocation location)
    {
        var stage = this.Town.Stage;
        var side = location.Shop % 2 == 0 ? TapperOrientation.UpLeft : TapperOrientation.UpRight;
        return location.Type switch
        {
            TapLocationType.RunShop => (stage.Shops[location.Shop].ButtonRun, side, new(0.5f, 0.4f)),
            TapLocationType.LevelUpShop => (stage.Shops[location.Shop].ButtonLevelUp, side, new(0.5f)),
            TapLocationType.Upgrades => (stage.ButtonUpgrades, TapperOrientation.UpLeft, new(0.5f)),
            _ => (this.Town.Map.WorldScript!.BlobOf(NextStage!), TapperOrientation.UpLeft, new(0.5f, 0.375f)),
        };
    }
}
