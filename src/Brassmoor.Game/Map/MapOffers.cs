using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The first of the store's offers, below each other at the left edge of the map.</summary>
public sealed class MapOffers : Node
{
    const float Pitch = 286;

    readonly ButtonOffer[] buttons = [new(), new(), new()];
    int revision;

    public MapOffers()
    {
        Box = Box.UpperLeft(24, 250, 224, buttons.Length * Pitch);
        for (var i = 0; i < buttons.Length; i++)
            (buttons[i].Box, buttons[i].IsActive) = (Box.UpperLeft(0, i * Pitch, 224, 224), false);
        Children = buttons;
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
}
