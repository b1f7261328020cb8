namespace Brassmoor.Game;

public sealed partial class GameScript
{
    /// <summary>Ends the game without a save.</summary>
    public void Quit() => Screen!.Close();

    public void SaveAndQuit()
    {
        Game.CampaignDataService.PerformSave(forceFocus: true);
        Quit();
    }

    /// <summary>The game cannot go on: nothing is saved from now on, and every dialog is gone but the one that tells it.</summary>
    public void EnterErrorHandlingMode()
    {
        Game.CampaignDataService.DisallowSaves();
        Game.Server.SetClientErrorHandling();
        GUI.DisableAllDialogs();
    }
}
