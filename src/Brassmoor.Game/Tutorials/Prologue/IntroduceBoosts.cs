namespace Brassmoor.Game;

/// <summary>She has not come home with empty hands.</summary>
sealed class IntroduceBoosts : StoryScene
{
    public override bool HasSomethingToDo => Outside.isMapInFocus;

    protected override Action[] Lines => [Right("VizExcited", "I even have some boosts we can use!")];
}
