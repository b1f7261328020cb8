using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The map of a live event's world: each has a view of its own, laid out as its content says, with the portal home.</summary>
public sealed class WorldEventScript : WorldScript
{
    readonly MapPortal buttonPortal;

    public WorldEventScript(World world) : base(world.Find, new(world.eventConfig!))
    {
        World = world;
        AddScenery(buttonPortal = new(Places.Portal, world.eventConfig!.portalSize, ButtonClickPortalBack));
    }

    void ButtonClickPortalBack() => this.Town.SwitchFocusToCurrentSagaFocus(buttonPortal);
}
