namespace Brassmoor.Game;

public sealed partial class TutorialScript
{
    TouchBlock? block;
    float ignoringTouchesFor;

    /// <summary>Nothing is tapped by mistake where the screen has just changed.</summary>
    public void BrieflyIgnoreAllTouches(float seconds = 0.14f) => ignoringTouchesFor = Math.Max(ignoringTouchesFor, seconds);

    protected override void Frame(float seconds)
    {
        ReleaseWhoIsIdle();
        block ??= new(this.Town.GUI, "Tutorials");
        var areNarratorsLeaving = Narration.IsActive && !isInNarrationMode;
        if (ignoringTouchesFor > 0 || areNarratorsLeaving || this.Town.Game.TutorialManager.UnderwayTutorial is { IsBlockingAllTouches: true })
            block.Hold();
        else
            block.Release();
        ignoringTouchesFor = Math.Max(0, ignoringTouchesFor - seconds);
        KeepForcedClickPossible(seconds);
    }

    /// <summary>A tap beside all that the lesson asks for: whoever speaks comes to the point.</summary>
    void TutorialTapMaskTouch()
    {
        if (!this.Town.GUI.TakeTap())
            return;
        if (isInNarrationMode)
            FastForwardNarration();
        else if (Narrator.IsSpeaking)
            Narrator.Text.SnapToEnd();
    }
}
