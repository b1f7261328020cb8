using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A picture as wide as the canvas. At the sides of a wider window one sees its reflection.</summary>
public sealed class Panorama : Image
{
    public Panorama(Picture picture) : base(picture) => Children = [Reflection(-1), Reflection(1)];

    Image Reflection(int side) => new(Picture) { Position = new(side * Screen.CanvasWidth, 0), Scale = new(-1, 1) };
}
