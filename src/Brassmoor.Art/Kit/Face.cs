using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Art;

/// <summary>Pictures that are drawn for the size of a widget.</summary>
static class Face
{
    /// <summary>Rims and shadows stay within this distance.</summary>
    const float Margin = 32;

    /// <param name="kind">All that the picture depends on besides its size.</param>
    /// <param name="radius">Of its corners, which keep their form while the widget grows.</param>
    public static Picture Make(string kind, Vector2 size, float radius, Action<Pen> draw, float line) =>
        new($"{kind}/{size.X}x{size.Y}", size.X, size.Y, canvas => draw(new(canvas, line))) { Margin = Margin, Border = radius };
}
