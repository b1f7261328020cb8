using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A forced click: one button answers, a finger points at it, and nothing else on the screen can be tapped.</summary>
public sealed partial class TutorialScript
{
    /// <summary>How long a button may refuse before the lesson gives in.</summary>
    const float Patience = 4;

    const int TapperLayer = 25000;

    (BouncyButton Button, Tutorial Show)? forced;

    /// <summary>The button waits for the end of a speech before it pulses: until then it does not answer.</summary>
    bool pulsesAfterSpeech;
    float refusedFor;

    public BouncyButton? ForcedClickButton => forced?.Button;

    /// <summary>Somebody is still explaining, or something is coming or going: the time for a new demand has not come.</summary>
    bool IsBusy => forced != null || this.Town.GUI.IsAnimating || Narration.IsAnimating;

    /// <summary>Asks for a tap on a button. Call it in every frame until the tap comes: it takes effect once.</summary>
    /// <param name="point">Where on the button the finger points, in fractions from its lower left corner.</param>
    /// <param name="speech">What is said about it, if anything.</param>
    internal void SetupForcedClick(Tutorial show, BouncyButton button, TapperOrientation orientation, Vector2 point, Speech? speech, bool shouldPulse)
    {
        if (IsBusy)
            return;
        EnableTutorialMode();
        forced = (button, show);
        show.Manipulations.PlaceGameObject(button, SortingOrderPosition.Tappable);
        pulsesAfterSpeech = shouldPulse && speech != null;
        if (speech != null)
            Say(speech, speech.Position == NarratorPosition.Dynamic ? NarratorPlace.Beside(button) : speech.Position);
        else if (shouldPulse)
            StartPulse(button, show);
        show.Manipulations.Change(button, typeof(TutorialTapperScript), () => PointAt(button, orientation, point));
        show.PauseStage();
        BrieflyIgnoreAllTouches();
    }

    /// <summary>Called by every button before it does what a click does.</summary>
    public void HandleClick(BouncyButton button)
    {
        if (forced is not { } demand || demand.Button != button)
            return;
        CleanupForcedClickButtons();
        demand.Show.HandleForcedClick(button);
    }

    /// <summary>Takes the demand back. The screen answers again as it did before.</summary>
    public void CleanupForcedClickButtons()
    {
        if (forced is not var (button, show))
            return;
        forced = null;
        show.Manipulations.Undo(button, typeof(TutorialTapperScript));
        show.Manipulations.Undo(button, typeof(Pulse));
        show.Manipulations.PlaceGameObject(button, SortingOrderPosition.Default);
        CloseNarrator();
        show.ResumeStage();
    }

    /// <summary>
    /// A button that refuses for long, or that a smaller window hides, must not hold the player. From one that has gone the
    /// demand is taken back, and the lesson asks anew.
    /// </summary>
    void KeepForcedClickPossible(float seconds)
    {
        if (forced is not var (button, show))
            return;
        if (button.IsRunning)
            button.Nearest<ScrollView>()?.Reveal(button);
        refusedFor = button is { IsRunning: true, IsInteractable: true } ? 0 : refusedFor + seconds;
        if (refusedFor == 0)
            return;
        if (!button.IsRunning || refusedFor >= Patience)
            CleanupForcedClickButtons();
        if (refusedFor < Patience)
            return;
        refusedFor = 0;
        show.HandleForcedClickRefused();
    }

    static void StartPulse(BouncyButton button, Tutorial show) => show.Manipulations.Change(button, typeof(Pulse), () => Pulse.Start(button));

    internal Action ArrowAt(Node target, bool fromBelow)
    {
        var arrow = this.Town.Pools.TutorialArrow.Get(this);
        arrow.Layer = TapperLayer;
        arrow.Init(target, fromBelow);
        return () => this.Town.Pools.TutorialArrow.Return(arrow);
    }

    internal Action PointAt(Node target, TapperOrientation orientation, Vector2 point)
    {
        var finger = this.Town.Pools.TutorialTapper.Get(this);
        finger.Layer = TapperLayer;
        finger.Init(target, orientation, point);
        return () => this.Town.Pools.TutorialTapper.Return(finger);
    }
}
