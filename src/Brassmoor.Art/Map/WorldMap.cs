using System.Numerics;
using Brassmoor.Engine;
using SkiaSharp;
using static Brassmoor.Art.Outline;

namespace Brassmoor.Art;

/// <summary>Paints a world's map, tile by tile from the bottom, around the places of its stages.</summary>
/// <param name="furniture">Where something large stands that is not painted on it. The ground around it stays free.</param>
sealed class WorldMap(string world, MapPlaces places, Region[] regions, params Vector2[] furniture)
{
    internal const float Width = 1440;

    /// <summary>How far a thing may reach up from where it stands.</summary>
    const float Tallest = 1000;

    /// <summary>Painted after everything else, in the map's own space with y growing downward from its upper edge.</summary>
    public Action<Pen> Extras = _ => { };

    /// <summary>Painted over the ground and the road, below what stands: rivers.</summary>
    public Action<Backdrop> Waters = _ => { };

    /// <summary>Where rivers run, besides those between two areas: nothing grows in them.</summary>
    public float[] Rivers = [];

    readonly Lazy<MapRoad> road = new(() => new(places));

    readonly Lazy<MapGrowth> growth = new(() => new(places, regions, furniture));

    /// <summary>What sails on its rivers, and below which areas these flow.</summary>
    public (Action<Pen> Art, int[] Areas) Boats = (_ => { }, []);

    /// <summary>It has a floor, and no sky.</summary>
    public bool IsIndoors => regions[0].IsTiled;

    public string Bundle => world;
    public MapPlaces Places => places;

    /// <summary>What stands in the clearings, and where its foot is: canvas units from the map's lower left corner.</summary>
    public IEnumerable<(Sight Sight, Vector2 Foot)> Sights()
    {
        for (var area = 0; area < regions.Length; area++)
            for (var i = 0; i < Math.Min(regions[area].Sights.Length, places.Clearings.Count - places.FirstClearing[area]); i++)
                if (regions[area].Sights[i] is { } sight)
                    yield return (sight, places.Clearings[places.FirstClearing[area] + i] - new Vector2(0, 150));
    }

    public IEnumerable<Picture> Tiles() => Enumerable.Range(0, (int)MathF.Ceiling(places.Height / Width)).Select(tile =>
        new Picture($"{world}/world/{tile}", Width, Width, canvas =>
        {
            var top = places.Height - Width * (tile + 1);
            canvas.ClipRect(new(0, 0, Width, Width));
            canvas.Translate(0, -top);
            Paint(canvas, top, top + Width);
        })
        { HasNeighbours = true });

    void Paint(SKCanvas canvas, float top, float bottom)
    {
        var pen = new Pen(canvas, line: 0);
        for (var area = 0; area < regions.Length; area++)
            Ground(pen, area, top, bottom);
        Clearings(top, bottom, (area, index, x, y) =>
            pen.At(x, y, _ => (regions[area].Sights.ElementAtOrDefault(index)?.Floor ?? regions[area].Floor)(new(pen, regions[area].Colours))));
        Road(pen);
        Waters(new(pen, regions[0].Colours));
        foreach (var (place, thing, area) in growth.Value.Things)
            if (place.Y > top - 60 && place.Y < bottom + 400 && !Array.Exists(Rivers, river => place.Y - river is > -110 and < 210))
                thing(new(pen, regions[area].Colours), place.X, place.Y);

        Clearings(top, bottom, (area, index, x, y) =>
        {
            if (regions[area].Sights.ElementAtOrDefault(index) != null)
                pen.Fill(Oval(x + 6, y + 150, 130, 20), regions[area].Colours.Shadow);
        });
        Extras(new Pen(canvas, line: 9));
    }

    void Clearings(float top, float bottom, Action<int, int, float, float> paint)
    {
        for (var area = 0; area < regions.Length; area++)
        {
            var (first, end) = (places.FirstClearing[area], area + 1 < regions.Length ? places.FirstClearing[area + 1] : places.Clearings.Count);
            for (var i = first; i < end; i++)
            {
                var (x, y) = (places.Clearings[i].X, places.Height - places.Clearings[i].Y);
                if (y > top - 400 && y < bottom + Tallest)
                    paint(area, i - first, x, y);
            }
        }
    }

    void Ground(Pen pen, int area, float top, float bottom)
    {
        var colours = regions[area].Colours;
        var y = places.Height - places.Borders[area].Y;
        if (y < top - 80)
            return;
        var end = area + 1 < regions.Length ? places.Height - places.Borders[area + 1].Y : 0;
        Outline country = $"M0 {top}H{Width}V{bottom}H0Z";
        if (area > 0)
        {
            var edge = Curve((-80, y + 40), (260, y - 26), (620, y + 34), (1010, y - 30), (1520, y + 26));
            country = edge.FilledTo(top - 99);
            pen.Ink(edge, 24, colours.Far.Mix(Ramp.Chalk, 0.35f));
        }
        pen.Fill(country, colours.Far);
        if (regions[area] is { IsCloth: false, IsTiled: false })
            using (pen.Within(country))
                new Backdrop(pen, colours).Hills(area, end - 260, y, bottom + 100);
        if (regions[area].IsCloth)
            new Backdrop(pen, colours).Gingham(top, bottom);
        else if (regions[area].IsTiled)
            new Backdrop(pen, colours).FloorTiles(MathF.Floor(top / 120) * 120, bottom);
        else
            for (var patch = MathF.Floor(end / 400); patch * 400 < y; patch++)
                if (patch * 400 + 400 > top && patch * 400 < bottom)
                    new Backdrop(pen, colours).Tufts((int)patch, 14, 20, Math.Max(end + 60, patch * 400), 1420, Math.Min(y - 60, patch * 400 + 400));
    }

    void Road(Pen pen) => road.Value.Paint(pen, regions[0].Colours);

    /// <summary>Lies on the road to a stage once the player has gone it: a picture, where its middle is on the map, and the way that it goes.</summary>
    /// <param name="stage">Its index. After the last one the road goes on to the portal.</param>
    public (Picture Picture, Vector2 Middle, Vector2 Way) GoldenRoad(int stage)
    {
        var (place, way) = road.Value.PlaceOf(stage);
        return (new($"{world}/road/{stage}", place.Width, place.Height, canvas =>
        {
            canvas.Translate(-place.Left, -place.Top);
            road.Value.PaintGold(new(canvas, line: 0), stage);
            using (var onRoad = new SKPaint { BlendMode = SKBlendMode.SrcATop })
                canvas.SaveLayer(onRoad);
            Waters(new(new(canvas, line: 0), regions[0].Colours));
            canvas.Restore();
            Extras(new Pen(canvas, line: 9));
        }), new(place.MidX, places.Height - place.MidY), way);
    }
}
