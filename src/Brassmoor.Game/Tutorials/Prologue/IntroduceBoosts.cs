using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>She has not come home with empty hands.</summary>
sealed class IntroduceBoosts : Tutorial
{
    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        if (Task.blockStep == 0)
            NarrateRight("VizExcited", Loc.S("I even have some boosts we can use!"));
        else
            End();
    }
}
