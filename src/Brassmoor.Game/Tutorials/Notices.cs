namespace Brassmoor.Game;

/// <summary>More than one device has played: until the player has chosen a saved game, nothing is saved.</summary>
sealed class HandleCloudLoad : Tutorial
{
    public override void TakeAction()
    {
        var dialog = Town.GUI.Dialog<CloudLoadDialogScript>();
        if (!dialog.IsOpen)
            dialog.ActivateDialog();
    }
}

/// <summary>The server refuses this version. It never ends.</summary>
sealed class Block_ClientUpgradeRequired : Tutorial
{
    public override void TakeAction() => Town.GUI.Dialog<ClientUpgradeRequiredDialogScript>().ActivateDialogIfNecessary();
}

/// <summary>The saved game began against another server than this build knows.</summary>
sealed class Message_ConflictingEnvironments : Tutorial
{
    public override void TakeAction()
    {
        Town.GUI.ActivateOkDialog(GenericDialogOkType.ConflictingEnvironments);
        Task.DeactivateTutorial();
    }
}
