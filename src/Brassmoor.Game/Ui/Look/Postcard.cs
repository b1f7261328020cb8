using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>The country of a zone as one sees it on arriving, in a frame.</summary>
public class Postcard : Surface
{
    const float Radius = 50;

    public Postcard() : base(size => Of(size, null)) { }

    public Zone Zone { set => Make = size => Of(size, value); }

    /// <summary>Only one of its sights, seen from nearby, in the right half of a low card.</summary>
    public void ShowSight(Zone zone, int sight) => Make = size => Of(size, zone, Land.SightOf(zone.NumShops, sight % Land.Sights), zoom: 1.4f);

    static Picture Of(Vector2 size, Zone? zone, float? sight = null, float zoom = 1) =>
        new($"postcard/{zone?.world.Id}/{zone?.BackgroundName}/{sight}/{size.X}x{size.Y}", size.X, size.Y, canvas =>
        {
            var pen = new Pen(canvas, 8);
            var card = Outline.Card(0, 0, size.X, size.Y, Radius, 3);
            pen.Fill(card, Ramp.Sky.Light);
            if (zone != null)
            {
                using var _ = pen.Within(card);
                var scale = zoom * size.X / Screen.CanvasWidth;
                canvas.Scale(scale);
                canvas.Translate((size.X / scale) - Screen.CanvasWidth, (Math.Min(240, size.Y * 0.66f) / scale) - (sight ?? Land.SkylineOf(zone.NumShops)));
                for (var tile = 2; tile >= 0; tile--)
                {
                    var restore = canvas.Save();
                    canvas.Translate(0, (2 - tile) * Screen.CanvasWidth);
                    zone.world.Find($"/level/{zone.BackgroundName}_{tile}.png")?.Draw(canvas);
                    canvas.RestoreToCount(restore);
                }
            }
            pen.Ink(card, 8);
        })
        { Margin = 16 };
}
