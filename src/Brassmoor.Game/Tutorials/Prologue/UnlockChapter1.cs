using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Home again, and a plan.</summary>
sealed class UnlockChapter1 : Tutorial
{
    public override bool ShouldDeactivate => Outside.worldInFocus is not World1;

    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0:
                NarrateRight("VizFrustrated", Loc.S("%1 fired us! I can't believe it.", Game.WorldManager.World1.BossNameShort));
                break;
            case 1:
                NarrateLeft("Vaza", Loc.S("He must be stopped."));
                break;
            case 2:
                NarrateRight("Viz", Loc.S("There's only one way..."));
                break;
            case 3:
                var plan = Loc.S("Let's build an even <color=!highlight>bigger empire!</color>");
                NarrateBoth("Vaza", "VizExcited", plan, plan);
                break;
            default:
                End();
                break;
        }
    }
}
