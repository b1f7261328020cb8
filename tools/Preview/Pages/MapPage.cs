using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The map as a player sees it.</summary>
sealed class MapPage : Page
{
    readonly GameScript town;

    public MapPage(GameState player) => Children = [town = new(player)];

    protected override void Created()
    {
        var world = town.Game.Outside.worldInFocus!;
        town.Map.IsActive = true;
        town.Map.LoadWorld(world);
        town.Map.ScrollMapPosition(world.CurrentSagaLevel ?? world.FirstStage, animate: false);
        town.Map.RefreshUI();
    }
}
