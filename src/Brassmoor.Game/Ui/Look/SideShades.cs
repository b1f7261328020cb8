using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>In a window wider than the canvas, a shade lies over both sides, so that the eye stays in the middle.</summary>
public sealed class SideShades : Node
{
    const float Wide = 5000;

    static readonly Vector4 shade = Colour.Hex(0x3B1B40, 0.34f);

    public SideShades() => Children =
    [
        new Flat { Tint = shade, Box = Box.Fill with { AnchorMax = new(0, 1), OffsetMin = new(-Wide, 0), OffsetMax = default } },
        new Flat { Tint = shade, Box = Box.Fill with { AnchorMin = new(1, 0), OffsetMin = default, OffsetMax = new(Wide, 0) } },
    ];
}
