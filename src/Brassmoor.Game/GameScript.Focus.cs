using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>The screen is on its way to another place.</summary>
    public bool IsSwitchingFocus => false;

    /// <summary>Opens a stage.</summary>
    public void SwitchFocusToLevel(LevelState stage)
    {
        TurnTo(stage.world);
        (Game.Outside.levelInFocus, Game.Outside.areaInFocus, Game.Outside.isMapInFocus) = (stage, stage.area, false);
        (Map.IsActive, Stage.IsActive) = (false, true);
        Stage.LoadStage(stage);
        SetGemsPanel(animate: false);
        Tutorials.HandleStageInFocus(stage);
    }

    /// <summary>Opens the map of a world.</summary>
    /// <param name="portalOrigin">From where the way to another world opens; the middle of the screen when there is none.</param>
    /// <param name="stageToFocusOn">Lies in the middle of the map.</param>
    public void SwitchFocusToWorld(World world, Node? portalOrigin = null, LevelState? stageToFocusOn = null)
    {
        TurnTo(world);
        if (Game.Outside.levelInFocus != null) Stage.SwitchFocusOut();
        (Game.Outside.levelInFocus, Game.Outside.isMapInFocus) = (null, true);
        (Stage.IsActive, Map.IsActive) = (false, true);
        Map.LoadWorld(world);
        Map.ScrollMapPosition(stageToFocusOn ?? world.CurrentSagaLevel ?? world.FirstStage, animate: false);
        Map.SetAreaInFocusToCurrentMapArea(animate: false);
        Map.RefreshUI();
        SetGemsPanel(animate: false);
        Tutorials.HandleMapInFocus(world);
    }

    /// <summary>The game moves once it has come up.</summary>
    protected override void Frame(float seconds)
    {
        if (Game.Outside.isStartupComplete) Game.Step(seconds);
    }

    void TurnTo(World world)
    {
        if (world.IsInFocus) return;
        Game.Outside.worldInFocus?.SwitchFocusFrom();
        world.SwitchFocusTo();
    }
}
