using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The science that is left to be spent.</summary>
sealed class ScienceHUD()
    : Counter<double>(126, new TextTweenDouble(Type.Counter, static (science, buffer) => CoinHelper.GetLongString(science, false, buffer)),
        SpriteManager.scienceSaga, StoreTab.Warps)
{
    public void SetTo(Lab lab)
    {
        Image.Picture = lab.world.Science;
        TextTween.Set(lab.Science);
    }

    /// <summary>Counts to what it is now.</summary>
    public void Follow(Lab lab)
    {
        if (lab.Science != TextTween.TargetValue)
            TextTween.Set(lab.Science, TextTweenSetType.Roll, TextTweenSetType.Roll);
    }
}
