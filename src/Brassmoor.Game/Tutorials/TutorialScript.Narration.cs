using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class TutorialScript
{
    const int NarrationLayer = 15000;

    bool isInNarrationMode;

    /// <summary>The block whose line can be read now.</summary>
    (FlowTask?, int, int) told;

    /// <summary>The two who talk.</summary>
    public NarrationScript Narration { get; } = new() { Layer = NarrationLayer };

    /// <summary>Somebody speaks, from the left; whoever stands on the right stays.</summary>
    public void SetSpeakerLeft(CharacterExpression? who, string? speech)
    {
        EnableNarrationMode();
        Narration.SetUpNarrationLeft(FocusedWorld, who, speech);
    }

    /// <inheritdoc cref="SetSpeakerLeft"/>
    public void SetSpeakerRight(CharacterExpression? who, string? speech)
    {
        EnableNarrationMode();
        Narration.SetUpNarrationRight(FocusedWorld, who, speech);
    }

    public void SetSpeakers(CharacterExpression? left, CharacterExpression? right, string? speechLeft, string? speechRight)
    {
        EnableNarrationMode();
        Narration.SetUpNarration(FocusedWorld, left, right, speechLeft, speechRight);
    }

    /// <summary>Both leave. The lesson may go on.</summary>
    public void DisableNarrationMode()
    {
        if (!isInNarrationMode)
            return;
        isInNarrationMode = false;
        told = default;
        tapMaskCanvas.Layer = TapMaskWhileReading;
        Narration.EndNarrationMode();
    }

    World FocusedWorld => this.Town.Game.Outside.worldInFocus!;

    void EnableNarrationMode()
    {
        EnableTutorialMode();
        isInNarrationMode = true;
        tapMaskCanvas.Layer = TapMaskWhileSpeaking;
        if (Underway?.Task is { } task)
            told = (task, task.tutorialStep, task.blockStep);
    }

    /// <summary>The next line may have to wait, while coins fly: a tap must not pass it over.</summary>
    bool IsTold(FlowTask task) => told == (task, task.tutorialStep, task.blockStep);

    void FastForwardNarration()
    {
        if (Narration.IsAnimating)
            Narration.HandleTap();
        else if (Underway is { } show && IsTold(show.Task))
            show.NarrationStepDone();
    }
}
