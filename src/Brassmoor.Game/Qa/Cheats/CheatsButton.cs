using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Opens the makers' tools wherever they are. It is there only in a game that is not for players.</summary>
sealed class CheatsButton : ZvButtonCircle
{
    public CheatsButton() : base(Ramp.Grape, SpriteManager.settings) =>
        (Box, Alpha, OnClick) = (Box.At(new(0, 0.5f), 120, 120, 66), 0.8f, () => this.Town.GUI.Dialog<CheatsDialogScript>().ActivateDialog(this));
}
