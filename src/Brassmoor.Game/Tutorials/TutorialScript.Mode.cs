using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// Tutorial mode: the screen is dimmed and answers nowhere but where a lesson wants it. What a lesson has lifted stays lifted
/// until the dimming has faded.
/// </summary>
public sealed partial class TutorialScript
{
    const int DimmedMask = (int)SortingOrderPosition.AboveDimmedMask;
    const int TapMaskWhileReading = (int)SortingOrderPosition.Tappable, TapMaskWhileSpeaking = 30000;

    readonly TapMask tapMaskCanvas = new();
    readonly List<TutorialManipulations> fading = [];
    MaskScript? tutorialMask;

    public bool IsInTutorialMode => this.Town.Game.Outside.isInTutorialMode;

    /// <summary>The dimming of the last lesson has not gone yet.</summary>
    public bool IsMaskThere => tutorialMask != null;

    /// <summary>The layer of the mask that leaves only some buttons to be tapped; null when there is none.</summary>
    public int? TapMaskOrder => tapMaskCanvas.IsActive ? tapMaskCanvas.Layer : null;

    public void EnableTutorialMode()
    {
        if (IsInTutorialMode)
            return;
        this.Town.Game.Outside.isInTutorialMode = true;
        FinishFading();
        tutorialMask ??= this.Town.Pools.Mask.Get(this.Town.GUI);
        tutorialMask.Layer = DimmedMask;
        (tutorialMask.ReadyToReturnToPool, tutorialMask.AlphaTarget) = (false, MaskScript.DimAlpha);
        (tapMaskCanvas.Layer, tapMaskCanvas.IsActive) = (TapMaskWhileReading, true);
    }

    /// <summary>Gives the screen back. What the task that is underway has changed is undone when the dimming has faded.</summary>
    public void DisableTutorialMode()
    {
        if (!IsInTutorialMode)
            return;
        this.Town.Game.Outside.isInTutorialMode = false;
        CleanupForcedClickButtons();
        CloseNarrator();
        DisableNarrationMode();
        tutorialMask!.ReadyToReturnToPool = true;
        if (Underway is { } show)
            fading.Add(show.TakeManipulations());
    }

    /// <summary>Lets the player see what lies below, without letting him tap it.</summary>
    public void Undim() => tutorialMask?.AlphaTarget = 0;

    public void Dim() => tutorialMask?.AlphaTarget = MaskScript.DimAlpha;

    /// <summary>
    /// It is seen as bright as ever, and yet a tap on it would do nothing. What a lesson has lifted by itself is on show, and keeps its colours.
    /// </summary>
    public bool Holds(BouncyButton button) => IsInTutorialMode && button.Layer == null && button.SortingOrder is <= TapMaskWhileReading and var order
        && order >= (tutorialMask!.AlphaTarget > 0 ? DimmedMask : this.Town.GUI.TopDialog?.SortingOrder ?? 0);

    /// <summary>Somebody else lifts it now: what is still fading no longer holds it.</summary>
    internal void LetGoOf(Node node)
    {
        foreach (var changes in fading)
            changes.PlaceGameObject(node, SortingOrderPosition.Default);
    }

    /// <summary>A dialog opens above what is left of the last lesson, and not below it.</summary>
    internal void MakeRoomForDialog()
    {
        if (IsInTutorialMode || tutorialMask == null || this.Town.GUI.TopDialog is not { State: BaseDialogAnimationState.AnimatingIn } dialog)
            return;
        FinishFading();
        tutorialMask.Layer = dialog.SortingOrder - 2; // the dialog's own lies between them
    }

    /// <summary>Undoes now what was to be undone after the fade.</summary>
    void FinishFading()
    {
        foreach (var changes in fading)
            changes.Cleanup();
        fading.Clear();
    }

    protected override void LateFrame(float seconds)
    {
        Underway?.Manipulations.Hold();
        foreach (var changes in fading)
            changes.Hold();
        if (tutorialMask is not { IsRunning: false })
            return;
        tutorialMask = null;
        tapMaskCanvas.IsActive = false;
        FinishFading();
    }

    /// <summary>Catches every tap on what the lesson has not lifted above it.</summary>
    sealed class TapMask : Node, IPressable
    {
        public TapMask() => (Box, Touchable, IsActive) = (Box.Wide, true, false);

        void IPressable.Click(Pointer pointer) => this.Town.Tutorials.TutorialTapMaskTouch();
    }
}
