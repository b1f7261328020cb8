using SkiaSharp;

namespace Brassmoor.Engine;

/// <summary>
/// A picture drawn by code at the size at which it is shown. Its name says all that it depends on: two pictures of one name
/// are the same picture, and any thread may draw it.
/// </summary>
/// <param name="name">Unique, such as "world1/shops/3_icon" or "button/green/206x180".</param>
/// <param name="width">The width of its own space, in canvas units.</param>
/// <param name="height">The height of its own space.</param>
/// <param name="draw">Draws into the space from (0, 0), upper left, to (width, height), lower right.</param>
public sealed class Picture(string name, float width, float height, Action<SKCanvas> draw)
{
    public string Name => name;
    public float Width => width;
    public float Height => height;
    public void Draw(SKCanvas canvas) => draw(canvas);
}
