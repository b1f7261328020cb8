using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>How the other story begins: two inventors, and the laboratory of their boss.</summary>
sealed class UnlockTutorialWorld : Tutorial
{
    /// <summary>Whoever has played elsewhere is asked for his game instead.</summary>
    public override bool ShouldDeactivate => Outside.worldInFocus is not TutorialWorld || Game.TutorialManager.AnyActive(FlowTaskKind.HandleCloudLoad);

    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        switch (Task.blockStep)
        {
            case 0:
                Town.Audio.PlayMusicForArea(Game.WorldManager.TutorialWorld.FirstArea);
                NextBlock(Beat.One);
                break;
            case 1:
                NarrateRight("Viz", Loc.S("Hi, I'm your partner <color=!pellux>%1</color>.", SettingsConfig.NarratorName));
                break;
            case 2:
                NarrateRight("VizExcited", Loc.S("We're both genius inventors!"));
                break;
            case 3:
                NarrateRight("Viz", Loc.S("We work for <color=!boss>%1</color> here in his lab.", Game.WorldManager.World1.BossName));
                break;
            default:
                End();
                break;
        }
    }
}
