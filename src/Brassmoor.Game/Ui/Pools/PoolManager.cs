using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The pools of the game: a field for each kind of widget that comes and goes.</summary>
public sealed class PoolManager
{
    public readonly Pool<MaskScript> Mask = new(5);
    public readonly Pool<GenericDialogScript> DialogGeneric = new();
    public readonly Pool<TutorialTapperScript> TutorialTapper = new(2);
    public readonly Pool<TutorialArrowScript> TutorialArrow = new(2);
    public readonly Pool<PanelImageTitleBody> PanelImageTitleBody = new(3);

    public readonly ShopArtPool ShopArt = new();

    /// <summary>The card that celebrates a shop that has opened.</summary>
    public readonly Pool<Image> ShopUnlockedFlyout = new();

    /// <summary>The next level of a shop, on its way to the goals.</summary>
    public readonly Pool<Image> ShopIconFlyout = new();

    public readonly Pool<Image> PooledImage = new(64);

    /// <summary>The screen turns to another place: what still flies over the old one is taken back.</summary>
    public void CleanupOnSwitchFocus()
    {
    }
}
