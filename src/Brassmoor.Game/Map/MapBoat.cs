using System.Numerics;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Sails up and down a river of the map, and keeps away from the bridge.</summary>
sealed class MapBoat : Node
{
    const float Course = 290;

    readonly Vector2 harbour;

    /// <param name="name">That of its picture.</param>
    /// <param name="harbour">The middle of its course.</param>
    public MapBoat(string name, Action<Pen> art, Vector2 harbour)
    {
        this.harbour = harbour;
        Box = Box.At(default, 240, 220, harbour.X, harbour.Y);
        Add(Cutout.Of(name, art, line: 9).ToImage());
    }

    protected override void LateFrame(float seconds)
    {
        var (sin, cos) = MathF.SinCos(((float)Screen!.Time * 0.13f) + harbour.Y);
        var x = harbour.X + (Course * sin);
        Position = new(x, harbour.Y - Backdrop.RiverBend(x) + (4 * MathF.Sin((float)Screen.Time * 1.7f)));
        Scale.X = Math.Clamp(cos * 12, -1, 1); // it puts about at both ends
        Angle = 2 * MathF.Sin((float)Screen.Time * 1.1f);
    }
}
