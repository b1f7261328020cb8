using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The science that is left to be spent.</summary>
sealed class ScienceHUD() : Counter<double>(126, new TextTweenDouble(Type.Counter, static (science, buffer) => CoinHelper.GetLongString(science, false, buffer)), SpriteManager.scienceSaga)
{
    public void Show(Lab lab, TextTweenSetType type)
    {
        Image.Picture = lab.world.Science;
        if (lab.Science != TextTween.TargetValue || type == TextTweenSetType.Snap) TextTween.Set(lab.Science, type, type);
    }
}
