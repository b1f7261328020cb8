using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Introduces the country that has opened on the map.</summary>
sealed class ZoneIntroducer : Tutorial
{
    public override bool HasSomethingToDo => Outside.isMapInFocus;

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
