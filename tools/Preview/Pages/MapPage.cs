using Brassmoor.Model;

namespace Brassmoor.Preview;

/// <summary>The map as a player sees it.</summary>
public class MapPage(GameState player) : Page(player)
{
    protected override void Opened() => Show(this.Town);

    /// <summary>Puts the map on the screen, as a ground for other pages too.</summary>
    public static void Show(GameScript town)
    {
        var (map, world) = (town.Map, town.Game.Outside.worldInFocus!);
        map.IsActive = true;
        foreach (var button in (BouncyButton[])[map.ButtonSettings, map.Buttons.Store, map.Buttons.Inventory, map.Buttons.Lab, map.Buttons.Chapters,
            map.Buttons.Portal, map.Gadgets.VariableReward, map.Gadgets.World1Coins])
            button.OnClick ??= () => { };
        map.LoadWorld(world);
        map.ScrollMapPosition(world.CurrentSagaLevel ?? world.FirstStage, animate: false);
        map.SetAreaInFocusToCurrentMapArea(animate: false);
        map.RefreshUI();
        town.Game.Outside.isMapInFocus = true;
        town.SetGemsPanel(animate: false);
    }
}
