using System.Numerics;
using Brassmoor.Engine;
using SkiaSharp;

namespace Brassmoor.Game;

/// <summary>A bar that fills from the left.</summary>
public class Bar : Node
{
    const float Line = 7;

    readonly Filling filling;

    /// <param name="hidden">How much of the left end an icon covers; the filling begins behind it.</param>
    public Bar(Ramp ramp, float hidden = 0) => Children = [new Surface(Track), filling = new(ramp, hidden)];

    /// <summary>From 0 to 1.</summary>
    public float Value { get => filling.Value; set => filling.Value = value; }

    public Ramp Ramp { set => filling.Make = size => Filling.Of(size, value); }

    static Picture Track(Vector2 size) => Face.Make("track", size, size.Y / 2, pen =>
        pen.Shape(Outline.Card(0, 0, size.X, size.Y, size.Y / 2, 0), Ramp.Tyre, Form.Plain, () =>
            pen.Fill($"M0 0H{size.X}V{size.Y * 0.28f}H0Z", Ramp.Tyre.Shade)), Line);

    /// <summary>The full bar, shown up to its value.</summary>
    sealed class Filling(Ramp ramp, float hidden) : Surface(size => Of(size, ramp)), IDisposable
    {
        static readonly SKPaint edge = new()
        {
            Color = Ramp.Plum, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5,
        };

        readonly SKRoundRect shown = new();
        float value;

        public float Value { get => value; set => Set(ref this.value, Math.Clamp(value, 0, 1)); }

        protected override bool IsVisible => value > 0;

        protected override void Draw(Painter painter)
        {
            var (width, height) = (painter.Size.X, painter.Size.Y);
            var end = Math.Max(height, hidden + (width - hidden) * value);
            var radius = (height - Line) / 2;
            shown.SetRect(new(Line / 2, Line / 2, end - Line / 2, height - Line / 2), radius, radius);
            var canvas = painter.Canvas;
            canvas.Save();
            canvas.ClipRoundRect(shown, SKClipOperation.Intersect, antialias: true);
            base.Draw(painter);
            canvas.Restore();
            if (value < 1) canvas.DrawRoundRect(shown, edge);
        }

        public static Picture Of(Vector2 size, Ramp ramp) => Face.Make($"filling/{ramp.Base}", size, size.Y / 2, pen =>
        {
            var (w, h) = (size.X, size.Y);
            pen.Fill($"M0 0H{w}V{h}H0Z", ramp.Base);
            for (var x = 0f; x < w + h; x += h * 1.15f) pen.Fill($"M{x} 0l{h * 0.5f} 0l{-h * 0.6f} {h}l{-h * 0.5f} 0Z", ramp.Light.Fade(0.6f));
            pen.Fill($"M0 {h * 0.74f}H{w}V{h}H0Z", ramp.Shade.Fade(0.8f));
        }, 0);

        public void Dispose() => shown.Dispose();
    }
}
