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
        var isNew = area != this.Town.Game.Outside.areaInFocus; // the player may have been in a stage of another one
        this.Town.Game.Outside.areaInFocus = area;
        if (area != areaNameHUD.Area)
        {
            areaNameHUD.Show(area, animate);
            sides.Show(area.FirstZone, animate);
        }
        if (isNew && (area.world.HighestStageUnlockAnimated > 0 || !area.Game.IsInStartWorld))
            this.Town.Audio.PlayMusicForArea(area);
    }
}
