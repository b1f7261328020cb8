using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The energy bank introduces itself. With it comes what it needs for its first shop.</summary>
sealed class UnlockItemWorld2Energy : Tutorial
{
    const int LastStageToTellIt = 116;

    public override bool ShouldDeactivate => HighestUnlockedStage > LastStageToTellIt;

    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        if (Task.blockStep == 0)
            NarrateRight("ElectricityBank", Loc.S("I’ll give <color=!energy>energy</color> to your shops instead!"));
        else if (Task.blockStep == 1)
            NarrateRight("ElectricityBank",
                Loc.S("I already know how to power %1.", Game.WorldManager.World2.shopManager.GetConfig(ItemWorld2Energy.StartAdapterShopId).Name));
        else
            End();
    }
}
