using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The map as a player sees it.</summary>
sealed class MapPage(GameState player) : Page(player)
{
    protected override void Opened()
    {
        var (map, world) = (this.Town.Map, this.Town.Game.Outside.worldInFocus!);
        map.IsActive = true;
        foreach (var button in (BouncyButton[])[map.ButtonSettings, map.Buttons.Store, map.Buttons.Inventory, map.Buttons.Lab, map.Buttons.Chapters, map.Buttons.Portal])
            button.OnClick ??= () => { };
        map.LoadWorld(world);
        map.ScrollMapPosition(world.CurrentSagaLevel ?? world.FirstStage, animate: false);
        map.RefreshUI();
    }
}
