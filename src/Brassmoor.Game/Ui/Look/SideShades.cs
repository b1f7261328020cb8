using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>In a window wider than the canvas the game lies there like a printed strip: framed, with the land around it in the shade.</summary>
public sealed class SideShades : Node
{
    const float Wide = 5000, Line = 9, Rim = 26;

    static readonly Vector4 shade = Colour.Hex(0x14304A, 0.2f);

    public SideShades() => Children = [.. Side(0, -1), .. Side(1, 1)];

    /// <param name="edge">Of the canvas, as a share of its width.</param>
    /// <param name="outwards">The direction that leads away from it.</param>
    static IEnumerable<Node> Side(float edge, float outwards)
    {
        yield return Band(0, Wide, shade);
        yield return Band(0, Rim + (2 * Line), Ink.Plum);
        yield return Band(Line, Rim + Line, Ink.Chalk);

        Flat Band(float from, float to, Vector4 colour)
        {
            var (one, other) = (from * outwards, to * outwards);
            return new()
            {
                Tint = colour,
                Box = Box.Fill with
                {
                    AnchorMin = new(edge, 0),
                    AnchorMax = new(edge, 1),
                    OffsetMin = new(Math.Min(one, other), 0),
                    OffsetMax = new(Math.Max(one, other), 0),
                },
            };
        }
    }
}
