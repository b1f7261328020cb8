using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Being put away, coming back, and the ways in which the game ends.</summary>
public sealed partial class GameScript
{
    Exception? unhandled;
    bool isHandlingError;

    /// <summary>Ends the game without a save.</summary>
    public void Quit() => Screen!.Close();

    public void SaveAndQuit()
    {
        Game.CampaignDataService.PerformSave(forceFocus: true);
        Quit();
    }

    /// <summary>The last thing before the program ends: all that was played is on the disk when this returns.</summary>
    public StorageTrouble Close()
    {
        Game.Surroundings.Storage?.AnnounceEnd();
        Game.CampaignDataService.PerformSave(forceFocus: true);
        Game.EventsService.FinishSaving();
        return Game.CampaignDataService.FinishWriting();
    }

    /// <summary>Something failed that nobody caught. The next frame tells the player, and the game goes no further.</summary>
    public void HandleException(Exception fault)
    {
        if (isHandlingError)
            return;
        if (fault is PictureException)
            Game.Server.SendGenericMessage(fault.Message, fault.InnerException?.ToString());
        else
            unhandled ??= fault;
    }

    void TellFault(Exception fault)
    {
        unhandled = null;
        Game.Server.ReportException(fault.Message, fault.ToString());
        GUI.Dialog<TragicErrorDialogScript>().ActivateDialog(TragicErrorType.UnhandledException);
    }

    /// <summary>The game cannot go on: nothing is saved from now on, and nothing is left on the screen but the dialog that tells it.</summary>
    public void EnterErrorHandlingMode()
    {
        isHandlingError = true;
        Game.CampaignDataService.DisallowSaves();
        Game.Server.SetClientErrorHandling();
        Game.Outside.worldInFocus?.isPaused = true;
        transition?.Stop();
        Motion.KillAll();
        GUI.DisableAllDialogs();
        Tutorials.DisableTutorialMode();
        foreach (var part in (Node[])[Map, Stage, GemsHUD, Tutorials, purchases])
            part.IsActive = false;
        GUI.ReleaseAllTouches();
    }

    /// <summary>The player has put the game away.</summary>
    void HandlePause()
    {
        if (Game.Outside.isStartupComplete)
            Game.CampaignDataService.PerformSave(forceFocus: true);
        Game.ZvTime.HandleBackground();
        GUI.ForceEndActivePresses();
    }

    /// <summary>He is back: what the shops have earned meanwhile comes with the next step.</summary>
    void HandleResume()
    {
        Game.Outside.firstForegroundFrame = true;
        lastScreen = null;
        if (Game.Outside.isStartupComplete)
            Game.CampaignDataService.MarkFocusAsDirty();
    }
}
