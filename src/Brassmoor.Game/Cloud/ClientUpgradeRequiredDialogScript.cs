using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The server refuses this version. The way to a newer one is all that is left, and the dialog stays.</summary>
public sealed class ClientUpgradeRequiredDialogScript : BaseDialogScript
{
    public ClientUpgradeRequiredDialogScript() => Content =
    [
        new Ribbon("Update Available"),
        new Disc(Ramp.Sky)
        {
            Box = Box.Centre(280, 280), Children = [new Image(SpriteManager.upgradeArrow) { Box = Box.Centre(200, 200), KeepsAspect = true }],
        },
        new Label(Type.Body)
        {
            Text = new(
                "An update to <color=!coins>%1</color> is available!\n\nPlease <color=!highlight>update to the latest version</color> to continue playing.",
                Env.productName),
        },
        new GreenButton("Update", ButtonClick) { Box = Box.Centre(720, 190) },
    ];

    public void ActivateDialogIfNecessary()
    {
        if (!IsOpen)
            ActivateDialog();
    }

    void ButtonClick() => Screen!.OpenLink(this.Town.Game.Surroundings.Settings.website);

    protected internal override void HandleAndroidBackButton() { }
}
