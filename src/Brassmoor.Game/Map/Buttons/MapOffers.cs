using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>
/// The first of the store's offers. No stage is ever where they are: they stand beside the map, or where the window has no room for
/// that, on its clouds, which come lower for them.
/// </summary>
public sealed class MapOffers : Node
{
    const float ButtonWidth = 206, Depth = 170;

    /// <summary>On the clouds. The third one lies beyond the area's stars.</summary>
    static readonly float[] places = [24, 244, 824];

    readonly ButtonOffer[] buttons = [new(), new(), new()];
    bool areBeside;
    int revision;

    public MapOffers()
    {
        Children = buttons;
        foreach (var button in buttons)
            button.IsActive = false;
        Arrange();
    }

    /// <summary>One for each offer, and more that wait for others.</summary>
    public IReadOnlyList<ButtonOffer> Buttons => buttons;

    /// <summary>What stands on top, if there is anything.</summary>
    public ButtonOffer? First => buttons[0].IsActive ? buttons[0] : null;

    /// <summary>It shows what the store has now.</summary>
    public bool IsUpToDate => revision == this.Town.Game.StoreConfig.Revision;

    /// <summary>What leads to an offer, if it is on the map.</summary>
    public ButtonOffer? ButtonOf(StoreItemConfigOffer offer) => Array.Find(buttons, button => button.IsActive && button.Offer == offer);

    protected override void LateFrame(float seconds)
    {
        if (areBeside != Screen!.HasRoomBeside)
        {
            areBeside = !areBeside;
            Arrange();
        }
        var store = this.Town.Game.StoreConfig;
        if (IsUpToDate)
            return;
        revision = store.Revision;
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].IsActive = i < store.WorldMapOffers.Count;
            if (buttons[i].IsActive)
                buttons[i].SetToOffer(store.WorldMapOffers[i]);
        }
    }

    void Arrange()
    {
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Scale = new(areBeside ? Beside.Size : 1);
            buttons[i].Box = areBeside
                ? Box.UpperLeft(-Beside.Gap - (ButtonWidth * 1.2f), 250 + (i * 290), ButtonWidth, Depth)
                : Box.UpperLeft(places[i], 206, ButtonWidth, Depth);
        }
    }
}
