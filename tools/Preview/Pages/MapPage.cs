using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The map as a player sees it.</summary>
sealed class MapPage(GameState player) : Page(player)
{
    protected override void Opened()
    {
        var (map, world) = (this.Town.Map, this.Town.Game.Outside.worldInFocus!);
        map.IsActive = true;
        map.LoadWorld(world);
        map.ScrollMapPosition(world.CurrentSagaLevel ?? world.FirstStage, animate: false);
        map.RefreshUI();
    }
}
