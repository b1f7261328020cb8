using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The way to a stage from the one before. It is gold once the player has gone it.</summary>
sealed class GoldenRoad : Image
{
    Tween? walk;

    /// <param name="stage">Its index; behind the last one lies the portal.</param>
    public GoldenRoad(WorldMap country, int stage)
    {
        (Picture, var middle, var way) = country.GoldenRoad(stage);
        Box = Box.At(default, Picture.Width, Picture.Height, middle.X, middle.Y);
        FillFrom = MathF.Abs(way.Y) > MathF.Abs(way.X) ? FillFrom.Bottom : way.X > 0 ? FillFrom.Left : FillFrom.Right;
    }

    public void Show(bool isBehind)
    {
        walk.KillIfNecessary(autoComplete: false);
        Fill = isBehind ? 1 : 0;
    }

    /// <summary>It turns gold under the player's feet.</summary>
    public void Walk(float seconds, Func<float, float> ease)
    {
        Show(isBehind: false);
        walk = Motion.Play(Tween.Each(seconds, part => Fill = part, ease));
    }
}
