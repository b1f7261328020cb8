using Brassmoor.Model;

namespace Brassmoor.Game;

// The doors upward: buttons of the street and the map that lead to what neither of them knows, and what they ask of each other.
public sealed partial class GameScript
{
    /// <summary>The counter of the stage.</summary>
    public CoinsHUD CoinsHUD => Stage.CoinsHUD;

    /// <summary>The stage, as its shops see it.</summary>
    public IStreet Street => Stage;

    void HangDoors()
    {
        var (tray, replays) = (Stage.Tray, Stage.ButtonReplays);
        tray.ButtonAdViewer.OnClick = () => GUI.Dialog<FreeBoostsDialogScript>().ActivateDialog(tray.ButtonAdViewer);
        replays.OnClick = () => GUI.Dialog<ReplayAreaDialogScript>().ActivateDialog(replays, Game.Outside.levelInFocus!.area);
        Map.Buttons.Chapters.OnClick = () => OpenChapters();
    }

    /// <param name="news">The world whose door opens for the first time.</param>
    internal void OpenChapters(SagaWorld? news = null) => GUI.Dialog<TravelDialogScript>().ActivateDialogChapters(news);

    internal int NumWaitingOnMap(World world) => Map.Gadgets.NumWaiting(world);

    /// <summary>A replay has gone on to its next stage without him seeing the map: it will lie where he left it.</summary>
    internal void FollowOnMap(LevelState stage)
    {
        if (Map.WorldScript?.World == stage.world)
            Map.ScrollMapPosition(stage, animate: false);
    }

    /// <summary>The player has got something that the map shows.</summary>
    internal void RefreshMap()
    {
        if (Game.Outside.isMapInFocus)
            Map.RefreshUI();
    }

    /// <summary>The player gives a race up. One whose time was over tells how it went; from another he goes back to the map.</summary>
    public void ForfeitTimedStage()
    {
        GUI.Open<ExtraTimeDialogScript>()?.Close();
        if (Game.Outside.levelInFocus is { } stage && stage.ForfeitTimedStage() && !stage.HasEnded)
            SwitchFocusToWorld(stage.world, stageToFocusOn: stage);
    }
}
