using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The coins of the stage.</summary>
public sealed class CoinsHUD() : Counter<double>(146, new TextTweenDouble(Type.Counter), SpriteManager.coin_g)
{
    /// <summary>A warp counts them up to what it has brought.</summary>
    public bool IsWarping;

    /// <summary>A coin has landed: from now on all that was earned is shown.</summary>
    public void HandleArrival()
    {
        if (this.Town.Game.Outside.levelInFocus is not { HasEnded: false } stage)
            return; // the purse is being emptied
        Bounce();
        if (!IsWarping)
            TextTween.Set(stage.DisplayCoins, up: TextTweenSetType.Roll);
    }
}
