using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Any picture in flight, such as a star. Whoever takes one places it and fills its sequence.</summary>
public sealed class ImageFlyoutScript : Flyout
{
    public void Init(Picture sprite)
    {
        Picture = sprite;
        Layer = this.Town.Game.Outside.isInTutorialMode && !this.Town.GUI.HasOpenDialogs ? Raised : null;
        TakeOff();
    }

    protected override void ReturnToPool() => this.Town.Pools.ImageFlyout.Return(this);
}
