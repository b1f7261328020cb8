namespace Brassmoor.Game;

/// <summary>The first area is done: a bridge leads to the second one.</summary>
sealed class After_Stage6_UnlockLabAndDideda2 : Tutorial
{
    public override bool HasSomethingToDo => Outside.isMapInFocus;

    public override void TakeAction()
    {
        var map = Town.Map.View<World1Script>();
        if (map.IsAnimating)
            return;
        if (Task.blockStep > 0 || map.IsBridgeThere)
            End();
        else
        {
            map.AnimateInBridgeToDideda2();
            Task.IncrementBlockStep();
        }
    }
}
