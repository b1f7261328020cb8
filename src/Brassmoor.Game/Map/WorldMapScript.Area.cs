using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class WorldMapScript
{
    void OnMapScrollValueChange() => SetAreaInFocusToCurrentMapArea(animate: true);

    /// <summary>Looks which area lies at eye level.</summary>
    public void SetAreaInFocusToCurrentMapArea(bool animate)
    {
        if (WorldScript?.CurrentAreaInFocus((scrollRect.Height * EyeLevel) - ScrollPosition) is { } area)
            SetAreaInFocus(area, animate);
    }

    /// <summary>The map or the stage shows another area now.</summary>
    public void SetAreaInFocus(Area area, bool animate)
    {
        this.Town.Game.Outside.areaInFocus = area;
        if (area == areaNameHUD.Area)
            return;
        areaNameHUD.Show(area, animate);
        sides.Show(area.FirstZone, animate);
        if (area.world.HighestStageUnlockAnimated > 0 || !area.Game.IsInStartWorld)
            this.Town.Audio.PlayMusicForArea(area);
    }
}
