using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

public sealed partial class WorldMapScript
{
    /// <summary>Says a word about something on the map. Tapped again, it stays a little longer.</summary>
    /// <param name="height">Where on its thing the tail points, as a share from below.</param>
    public void ShowTooltip(Node about, LocText text, float height = 0.75f)
    {
        if (TooltipOf(about) is { } shown)
            shown.ExtendTime();
        else
            this.Town.Pools.Tooltip.Get(mapContent).Init(about, about.WorldPoint(new(0.5f, height)), text);
    }

    /// <summary>The word that is being said about something.</summary>
    public TooltipScript? TooltipOf(Node about) => this.Town.Pools.Tooltip.Taken.FirstOrDefault(tooltip => tooltip.About == about);
}
