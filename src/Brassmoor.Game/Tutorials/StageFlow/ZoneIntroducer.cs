using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Introduces the country that has opened on the map.</summary>
sealed class ZoneIntroducer : Tutorial
{
    /// <summary>The stars that celebrate the new stage have their moment first.</summary>
    public override bool HasSomethingToDo => Outside.isMapInFocus && (Task.blockStep > 0 || Town.Pools.ImageFlyout.Taken.Count == 0);

    public override void TakeAction()
    {
        if (Task.blockStep == 0)
        {
            Town.GUI.Dialog<NewAreaFoundDialogScript>().ActivateDialog(((UnlockNewZone)Task).Zone!);
            Task.IncrementBlockStep();
        }
        else if (!Town.GUI.HasOpenDialogs) Task.DeactivateTutorial();
    }
}
