using System.Numerics;
using Brassmoor.Engine;
using SkiaSharp;

namespace Brassmoor.Game;

/// <summary>The light of the next chapter behind its door: it fills the gate, and leaks through the gap between the halves.</summary>
sealed class DoorLight : Node
{
    const float Side = 1060;

    readonly Image glow = new() { Box = Box.Centre(Side, Side) };

    public DoorLight() => (Box, Children) = (Box.Centre(0, 0), [glow]);

    public void Shine(Ramp colour)
    {
        glow.Picture = Of(colour);
        Alpha = 1;
    }

    /// <summary>The door opens: it gives way to what is there.</summary>
    public Tween Burst(float seconds) => FadeTo(0, seconds, Ease.InQuad);

    static Picture Of(Ramp colour) => new($"doorlight/{colour.Base}", Side, Side, canvas => new Pen(canvas, 0).At(Side / 2, Side / 2, pen =>
    {
        pen.Fill(Outline.Circle(0, 0, Side / 2), colour.Base);
        pen.Rays(0, 0, Side / 2, 14, colour.Light.Fade(0.7f));
        pen.Fill(Outline.Circle(0, 0, 190), colour.Light);
    }));
}
