using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Movements that many screens share. Each is a sequence to be played, alone or as a part of a larger one.</summary>
public static class Animations
{
    /// <summary>Grows out of nothing, a little beyond its size and back.</summary>
    public static Sequence AnimateZoomIn(Node node, float targetScale = 1) => new Sequence()
        .Append(Tween.Each(0.09f, grown => node.Scale = new(targetScale * 1.01f * grown), Ease.OutSine))
        .Append(node.ScaleTo(targetScale * 0.995f, 0.0675f, Ease.InOutSine))
        .Append(node.ScaleTo(targetScale, 0.045f, Ease.InOutSine));

    /// <summary>Swells a little and shrinks to nothing.</summary>
    public static Sequence AnimateZoomOut(Node node) => new Sequence()
        .Append(node.ScaleTo(1.015f, 0.1125f, Ease.OutSine))
        .Append(node.ScaleTo(0, 0.075f, Ease.InSine));
}
