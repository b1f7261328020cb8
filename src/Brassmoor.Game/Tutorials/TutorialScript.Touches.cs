namespace Brassmoor.Game;

public sealed partial class TutorialScript
{
    bool isBlockingAllTouches;

    protected override void Frame(float seconds) => KeepTouchesAway(this.Town.Game.TutorialManager.UnderwayTutorial is { IsBlockingAllTouches: true });

    void KeepTouchesAway(bool away)
    {
        if (away == isBlockingAllTouches) return;
        isBlockingAllTouches = away;
        if (away) this.Town.GUI.BlockAllTouches();
        else this.Town.GUI.UnblockAllTouches("Tutorials");
    }
}
