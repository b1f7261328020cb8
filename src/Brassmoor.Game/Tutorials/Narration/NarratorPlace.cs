using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Where a narrator stands on the screen.</summary>
public enum NarratorPosition
{
    Top,
    TopMiddle,
    Middle,
    BottomMiddle,
    Bottom,

    /// <summary>At the very edge, below a list.</summary>
    Floor,

    /// <summary>Where he does not hide what he speaks of.</summary>
    Dynamic,
}

static class NarratorPlace
{
    /// <summary>The height as a share of the screen, from below.</summary>
    public static float Height(this NarratorPosition position) => position switch
    {
        NarratorPosition.Top => 0.8f,
        NarratorPosition.TopMiddle => 0.65f,
        NarratorPosition.BottomMiddle => 0.35f,
        NarratorPosition.Bottom => 0.2f,
        NarratorPosition.Floor => 0.12f,
        _ => 0.5f,
    };

    /// <summary>The place that leaves a node free.</summary>
    public static NarratorPosition Beside(Node node)
    {
        var height = node.Screen!.CanvasHeight;
        var (a, b) = (node.WorldPoint(Vector2.Zero).Y / height + 0.5f, node.WorldPoint(Vector2.One).Y / height + 0.5f);
        return Beside(Math.Min(a, b), Math.Max(a, b));
    }

    /// <param name="min">The lower edge of what must stay free, as a share of the screen's height.</param>
    public static NarratorPosition Beside(float min, float max) => (min, max) switch
    {
        (_, < 0.2f) or ( > 0.8f, _) => NarratorPosition.Middle,
        (_, < 0.35f) => NarratorPosition.TopMiddle,
        ( > 0.65f, _) => NarratorPosition.BottomMiddle,
        (_, < 0.5f) => NarratorPosition.Top,
        ( > 0.5f, _) => NarratorPosition.Bottom,
        _ => max - 0.5f > 0.5f - min ? NarratorPosition.Bottom : NarratorPosition.Top,
    };
}
