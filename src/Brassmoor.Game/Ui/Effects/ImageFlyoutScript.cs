using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Any picture in flight, such as a star. Whoever takes one places it and fills its sequence.</summary>
public sealed class ImageFlyoutScript : Flyout
{
    public void Init(Picture sprite)
    {
        Picture = sprite;
        var town = this.Town;
        var isOverDialog = town.Tutorials.IsInTutorialMode && !town.GUI.HasOpenDialogs;
        Layer = isOverDialog ? Raised : null;
        TakeOff();
    }

    protected override void ReturnToPool() => this.Town.Pools.ImageFlyout.Return(this);
}
