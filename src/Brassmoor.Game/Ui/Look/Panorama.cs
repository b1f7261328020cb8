using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>A picture as wide as the canvas. At the sides of a wider window one sees what lies beside it, or its reflection.</summary>
public class Panorama : Image
{
    readonly Image[] reflections = [Reflection(-1), Reflection(1)];

    public Panorama(Picture? picture = null, Picture? beside = null)
    {
        Children = reflections;
        Show(picture, beside);
    }

    /// <param name="beside">Meets the picture where it is mirrored.</param>
    public void Show(Picture? picture, Picture? beside = null)
    {
        Picture = picture;
        foreach (var reflection in reflections)
            reflection.Picture = beside ?? picture;
    }

    static Image Reflection(int side) => new() { Position = new(side * Screen.CanvasWidth, 0), Scale = new(-1, 1) };
}
