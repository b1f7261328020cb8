using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The machine is finished, and so are its inventors. The way home leads through the first door.</summary>
sealed class After_Tutorial_Stage3 : Tutorial
{
    public override bool ShouldDeactivate => Game.WorldManager.World1.IsUnlocked;

    public override bool HasSomethingToDo => Outside is { isMapInFocus: true, worldInFocus: TutorialWorld };

    public override void TakeAction()
    {
        if (Task.tutorialStep == 0)
            BeFired();
        else if (Town.GUI.TopDialog is TravelDialogScript travel)
            PointAtDoor(travel.SheetTravel);
        else if (!Town.GUI.HasOpenDialogs)
            GoHome();
    }

    void BeFired()
    {
        switch (Task.blockStep)
        {
            case 0:
                NarrateRight("VavudozodProud", Loc.S("Excellent. <color=!boss>Hahaha...</color>"));
                break;
            case 1:
                NarrateRight("VavudozodProud",
                    Loc.S("<color=!pellux>You</color> and <color=!pellux>%1</color> are no longer needed.", SettingsConfig.NarratorName));
                break;
            case 2:
                NarrateRight("Vavudozod", Loc.S("<color=!boss>You're fired!</color>"));
                break;
            case 3:
                NarrateLeft("VizSurprised", Loc.S("What??"));
                break;
            case 4:
                NarrateBoth("Viz", "Vaza", Loc.S("Well, we're taking our first <color=!robot>robot.</color>"), null);
                break;
            case 5:
                NarrateRight("VavudozodProud", Loc.S("Hahaha, now that I have your robot machine..."));
                break;
            case 6:
                NarrateBoth("VizSurprised", "Vavudozod", null, Loc.S("Nobody will be able to stop my <color=!boss>robot army!</color>"));
                break;
            default:
                Town.Tutorials.DisableNarrationMode();
                NextStep();
                break;
        }
    }

    void GoHome() => ForceClick(Town.Map.Buttons.Chapters, TapperOrientation.DownLeft,
        new(Loc.S("Let's head home. We need a plan."), NarratorPosition.Dynamic, "VizFrustrated"));

    /// <summary>First it opens the door, and then it leads through.</summary>
    void PointAtDoor(UISheet_Travel sheet)
    {
        if (sheet is { Door.IsAnimating: false, Button.IsInteractable: true })
        {
            Suggest(sheet.Button, TapperOrientation.UpLeft);
            return;
        }
        EndFinger(sheet.Button);
        EndPulse(sheet.Button);
    }

    /// <summary>The door is his to open. Should he turn back before it, he is asked again.</summary>
    public override void HandleForcedClick(BouncyButton button) => Town.Tutorials.DisableTutorialMode();
}
