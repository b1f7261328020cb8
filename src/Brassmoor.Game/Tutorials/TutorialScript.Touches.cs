namespace Brassmoor.Game;

public sealed partial class TutorialScript
{
    TouchBlock? block;

    protected override void Frame(float seconds)
    {
        block ??= new(this.Town.GUI, "Tutorials");
        if (this.Town.Game.TutorialManager.UnderwayTutorial is { IsBlockingAllTouches: true }) block.Hold();
        else block.Release();
    }
}
