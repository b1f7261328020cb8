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
        new(TapLocationType.Upgrades), new(TapLocationType.BuyUpgrades), new(TapLocationType.CloseSheet), new(TapLocationType.HighestStageUnlocked),
    ];

    /// <summary>For how long each place has waited for a tap.</summary>
    readonly float[] waited = new float[tapLocations.Length];
    TutorialTapperScript? finger;
    float sinceLastChange;

    /// <summary>Where the finger points, if it is there.</summary>
    public TapLocation? CurrentTapPromptLocation { get; private set; }

    GameState Game => this.Town.Game;
    Outside Outside => this.Town.Game.Outside;

    bool IsPrologue => Outside.worldInFocus is { IsTutorialWorld: true };

    /// <summary>The list that has the screen: the upgrades, the laboratory.</summary>
    BaseDialogScript? Sheet => this.Town.GUI.TopDialog is { } dialog and (UpgradesDialogScript or (SheetDialogScript and not TravelDialogScript))
        ? dialog : null;

    bool IsPaused => this.Town.IsSwitchingFocus || Outside.isStagePaused || this.Town.Tutorials.IsInTutorialMode
        || (this.Town.GUI.HasOpenDialogs && Sheet == null)
        || Outside.worldInFocus is null or { IsEvent: true } || Game.Player.HighestUnlockedStageId > LastStageWithHints
        || (Game.WorldManager.World1.UsesPrologue && Game.Player.HighestUnlockedStageId > 1);

    protected override void LateFrame(float seconds)
    {
        if (Sheet is UpgradesDialogScript)
            numUpgradesIgnored = Outside.areaInFocus!.claimableManager.NumUpgradesClaimable;
        if (IsPaused)
            Reset();
        else
            Watch(seconds);
    }

    /// <summary>All places begin to wait anew.</summary>
    void Reset()
    {
        RemoveTapPrompt();
        Array.Clear(waited);
    }

    void Watch(float seconds)
    {
        sinceLastChange += seconds;
        ForgetLevelUpsAfterOne();
        for (var i = 0; i < tapLocations.Length; i++)
        {
            waited[i] = DoesLocationNeedTapped(tapLocations[i]) ? waited[i] + seconds : 0;
            if (waited[i] == 0 && tapLocations[i] == CurrentTapPromptLocation)
                RemoveTapPrompt();
        }
        Point(HighestPriorityTap());
    }

    /// <summary>A better place of the same kind does not take the finger away: it would never rest.</summary>
    void Point(TapLocation? best)
    {
        if (best == CurrentTapPromptLocation || best is not { } location)
            return;
        var isUrgent = IsPrologue || (location.Type == TapLocationType.Upgrades && Game.Player.HighestBeatLevelId < 6);
        if (CurrentTapPromptLocation is { } current)
        {
            if (location.Type == current.Type || (!isUrgent && sinceLastChange < RestBeforeSwitching))
                return;
            RemoveTapPrompt();
        }
        else if (!isUrgent && sinceLastChange < RestBeforePointing)
            return;
        PromptTap(location);
    }

    void PromptTap(TapLocation location)
    {
        if (location.Type is TapLocationType.RunShop or TapLocationType.LevelUpShop)
            this.Town.Stage.ScrollToShop(this.Town.Stage.Shops[location.Shop]);
        var (target, orientation, point) = PlaceOf(location);
        finger = this.Town.Pools.TutorialTapper.Get(this);
        finger.Layer = target.SortingOrder > 0 ? target.SortingOrder + 1 : null;
        finger.Init(target, orientation, point);
        (CurrentTapPromptLocation, sinceLastChange) = (location, 0);
    }

    /// <summary>If it is to be tapped again, the player has his time for it again.</summary>
    void RemoveTapPrompt()
    {
        if (finger == null)
            return;
        waited[Array.IndexOf(tapLocations, CurrentTapPromptLocation!.Value)] = 0;
        this.Town.Pools.TutorialTapper.Return(finger);
        (finger, CurrentTapPromptLocation, sinceLastChange) = (null, null, 0);
    }

    /// <summary>What the finger points at, and from where: it stays on the screen.</summary>
    internal (Node Target, TapperOrientation Orientation, Vector2 Point) PlaceOf(TapLocation location)
    {
        var shop = this.Town.Stage.Shops[location.Shop];
        var side = location.Shop % 2 == 0 ? TapperOrientation.UpLeft : TapperOrientation.UpRight;
        return location.Type switch
        {
            TapLocationType.RunShop => (shop.ButtonRun, side, new(0.5f, 0.4f)),
            TapLocationType.LevelUpShop => On(shop.ButtonLevelUp, location.Shop == 0 ? TapperOrientation.DownLeft : side),
            TapLocationType.Upgrades => On(this.Town.Stage.ButtonUpgrades, TapperOrientation.UpLeft),
            TapLocationType.BuyUpgrades => On(((UpgradesDialogScript)Sheet!).ButtonToBuy!, TapperOrientation.UpLeft),
            TapLocationType.CloseSheet => On(Sheet!.Children.OfType<CloseButton>().First(), TapperOrientation.UpRight),
            _ => PlaceOnMap(this.Town.Map.WorldScript!.BlobOf(NextStage!)),
        };
    }

    static (Node Target, TapperOrientation Orientation, Vector2 Point) On(Node button, TapperOrientation finger) => (button, finger, finger.Edge());

    static (Node Target, TapperOrientation Orientation, Vector2 Point) PlaceOnMap(Node blob) =>
        (blob, blob.WorldPoint(new(0.5f)).X > 0 ? TapperOrientation.UpRight : TapperOrientation.UpLeft, new(0.5f, 0.375f));
}
