using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// What is on the screen: the map of a world or one of its stages. On the way from one to another the screen goes dark, the old
/// place is put away, the new one is set up, and nothing can be tapped until it is light again.
/// </summary>
public sealed partial class GameScript
{
    const float FadeTime = 0.48f, BlackTimeOnFocusChange = 0.14f, BlockInputAfterSwitchFocusTime = 0.1f;

    /// <summary>The dark lasts no longer than this, even when not all pictures are drawn yet.</summary>
    const float LongestBlackTime = 2;

    TouchBlock? transitionBlock;
    Routine? transition;

    /// <summary>The screen is on its way to another place.</summary>
    public bool IsSwitchingFocus => transition is { IsRunning: true };

    /// <summary>Whoever taps while the place plays something wants it to go faster.</summary>
    void HurryPlace()
    {
        Tutorials.HurryShowcase();
        if (Game.Outside.levelInFocus != null)
            Stage.BlockAllTouchesMaskTouched();
        else if (Game.Outside.isMapInFocus)
            Map.BlockAllTouchesMaskTouched();
    }

    /// <summary>Opens a stage.</summary>
    /// <param name="fades">Without it the stage is there at once.</param>
    public void SwitchFocusToLevel(LevelState stage, bool fades = true) => SwitchFocusTo(new StagePlace(this, stage), null, fades);

    /// <summary>Opens the map of a world.</summary>
    /// <param name="portalOrigin">From where the way to another world opens; the middle of the screen when there is none.</param>
    /// <param name="stageToFocusOn">Lies in the middle of the map.</param>
    /// <param name="fades">Without it the map is there at once.</param>
    public void SwitchFocusToWorld(World world, Node? portalOrigin = null, LevelState? stageToFocusOn = null, bool fades = true) =>
        SwitchFocusTo(new MapPlace(this, world, stageToFocusOn), portalOrigin, fades);

    /// <summary>Opens the map of the campaign where the player is in its story.</summary>
    public void SwitchFocusToCurrentSagaFocus(Node? portalOrigin = null)
    {
        var stage = SagaFocus;
        SwitchFocusToWorld(stage.world, portalOrigin, stage);
    }

    /// <summary>Gives up the run of the live event that a dialog tells about, or else of the one around the player. Whoever is there goes home.</summary>
    internal void AbandonLiveEventRun()
    {
        var dialog = GUI.Open<WorldDialogScript>();
        if ((dialog?.World ?? Game.Outside.worldInFocus) is not EventWorld world)
            return;
        world.AbandonRun();
        if (world.IsInFocus)
            SwitchFocusToCurrentSagaFocus();
        else
            dialog?.RefreshUI();
    }

    /// <summary>The stage on which the map opens. Until the player has opened the door to the first chapter, something waits for him in the prologue.</summary>
    LevelState SagaFocus => Game.WorldManager is { World1: { UsesPrologue: true, IsDoorOpened: false }, TutorialWorld: var prologue }
        ? prologue.Stage(Math.Max(1, prologue.HighestStageEverUnlocked))!
        : Game.WorldManager.World1.Stage(Game.Player.stageSagaFocus) ?? Game.WorldManager.World2.Stage(Game.Player.stageSagaFocus)
             ?? Game.Player.HighestUnlockAnimatedLevelState ?? Game.WorldManager.World1.FirstStage;

    void SwitchFocusTo(Place place, Node? portalOrigin, bool fades)
    {
        if (isHandlingError)
            return;
        transition?.Stop();
        if (fades)
        {
            if (place.IsFarAway)
                Portal.Open(portalOrigin);
            transition = Motion.Start(Travel(place));
            return;
        }
        PutAway();
        place.SetUp();
        place.Arrive();
    }

    IEnumerable<Func<bool>?> Travel(Place place)
    {
        (transitionBlock ??= new(GUI, nameof(SwitchFocusTo))).Hold();
        try
        {
            GUI.BlockAllTouchesMask.AlphaTarget = 1;
            GUI.BlockAllTouchesMask.Tint = Counter.Take(place.Carried, FadeTime);
            yield return After(FadeTime);
            PutAway();
            connecting.IsActive = Game.CloudLoadService.IsCloudLoading;
            Counter.IsActive &= !connecting.IsActive;
            yield return () => !Game.CloudLoadService.IsCloudLoading;
            connecting.IsActive = false;
            place.SetUp();
            var (light, isLate) = (After(BlackTimeOnFocusChange), After(LongestBlackTime));
            yield return () => light() && (!Screen!.Pictures.IsDrawing || isLate());
            place.Screen.Pose.IsHidden = false;
            GUI.BlockAllTouchesMask.AlphaTarget = 0;
            Counter.PutDown(FadeTime);
            yield return After(FadeTime);
        }
        finally
        {
            place.Screen.Pose.IsHidden = false;
            Counter.IsActive = false;
            transitionBlock.Release();
        }
        place.Arrive();
        Tutorials.BrieflyIgnoreAllTouches(BlockInputAfterSwitchFocusTime);
    }

    Func<bool> After(float seconds)
    {
        var time = Screen!.Time + seconds;
        return () => Screen!.Time >= time;
    }

    /// <summary>Nothing of the old place may show through in the new one.</summary>
    void PutAway()
    {
        GUI.DisableDialogsOfPlace();
        Map.Cleanup();
        Stage.SwitchFocusOut();
        (Map.IsActive, Stage.IsActive) = (false, false);
        Pools.CleanupOnSwitchFocus();
        (Game.Outside.levelInFocus, Game.Outside.isMapInFocus) = (null, false);
    }
}
