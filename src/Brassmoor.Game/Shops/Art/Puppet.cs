using System.Numerics;
using Brassmoor.Engine;
using SkiaSharp;

namespace Brassmoor.Game;

/// <summary>A building whose parts can move. While nothing does, it looks like the picture of the whole.</summary>
sealed class Puppet : Node
{
    const float Line = 10, RimWidth = 11, Margin = 0.8f * Line + 2;

    readonly string name;
    readonly Action<Pen> art;
    readonly Dictionary<string, Image> parts = [];
    readonly List<(Image Part, Pose Pose)> rest = [];

    public Puppet(string name, Action<Pen> art)
    {
        (this.name, this.art, Box) = (name, art, ShopPictures.Overhanging);
        var slices = Slices.Of(art);
        var edges = new Node();
        Add(edges);
        edges.Add(Edge(i => slices[i] is { Kind: SliceKind.Ground or SliceKind.Inner, Window: null }, "edge"));
        (SKRect? place, Node parent) = (null, this);
        for (var i = 0; i < slices.Count; i++)
        {
            if (slices[i].Window != place) parent = (place = slices[i].Window) is { } window ? Window(window) : this;
            if (Show(i, slices[i], place) is not { } part) continue;
            parent.Add(part);
            rest.Add((part, part.Pose));
            if (slices[i].Kind == SliceKind.Ground) continue;
            parts.Add(part.Name = slices[i].Name, part);
            var number = i;
            if (slices[i].Kind is SliceKind.Outer or SliceKind.Guest) edges.Insert(0, new Shadow(part, Edge(n => n == number, "edge" + i, slices[i].Around)));
        }
    }

    public Image this[string part] => parts[part];

    /// <summary>Every part goes back to where the drawing has it.</summary>
    public void Rest()
    {
        foreach (var (part, pose) in rest) part.Pose = pose with { Tint = part.Tint };
    }

    public void SetLightness(float value)
    {
        foreach (var (part, _) in rest) part.Tint = new(value, value, value, 1);
    }

    Image? Show(int number, Slice slice, SKRect? window)
    {
        var space = Pen.Measure(art, new(i => i == number));
        if (space.IsEmpty) return null;
        space.Inflate(Margin, Margin);
        if (slice.Kind == SliceKind.Extra) space.Inflate(RimWidth, 2 * RimWidth);
        var picture = PictureOf(number.ToString(), space, pen => pen(i => i == number, art));
        return new(picture) { Box = Place(space, slice.Around, window), Alpha = slice.Kind is SliceKind.Extra or SliceKind.Guest ? 0 : 1 };
    }

    /// <summary>The cream edge and the shadow of some slices together.</summary>
    Image Edge(Func<int, bool> wanted, string part, Vector2 around = default)
    {
        var space = Pen.Measure(art, new(wanted));
        space.Inflate(Margin + 1.5f * RimWidth, Margin + 2.2f * RimWidth);
        var picture = PictureOf(part, space, pen =>
        {
            pen(wanted, shadow => shadow.Faded(0.3f, () => shadow.At(0.45f * RimWidth, 1.1f * RimWidth, form => form.Cut(art, RimWidth, Ramp.Plum))));
            pen(wanted, rim => rim.Cut(art, RimWidth, Ramp.Rim));
        });
        return new(picture) { Box = Place(space, around, null) };
    }

    Picture PictureOf(string part, SKRect space, Action<Action<Func<int, bool>, Action<Pen>>> draw) =>
        new($"{name}/{part}", space.Width, space.Height, canvas => draw((wanted, art) =>
            new Pen(canvas, Line) { Slices = new(wanted) }.At(-space.Left, -space.Top, art)));

    Node Window(SKRect place)
    {
        var window = new Node { Box = Place(place, default, null), Clips = true };
        Add(window);
        return window;
    }

    /// <summary>In fractions, so that it grows with the shop.</summary>
    static Box Place(SKRect space, Vector2 around, SKRect? window)
    {
        var frame = window ?? SKRect.Create(-ShopPictures.Side / 2, -ShopPictures.Ground, ShopPictures.Side, ShopPictures.Side);
        return new()
        {
            AnchorMin = new((space.Left - frame.Left) / frame.Width, (frame.Bottom - space.Bottom) / frame.Height),
            AnchorMax = new((space.Right - frame.Left) / frame.Width, (frame.Bottom - space.Top) / frame.Height),
            Pivot = new((around.X - space.Left) / space.Width, (space.Bottom - around.Y) / space.Height),
        };
    }

    /// <summary>Follows a part wherever it goes.</summary>
    sealed class Shadow : Node
    {
        readonly Image part, edge;

        public Shadow(Image part, Image edge) => (this.part, this.edge, Children) = (part, edge, [edge]);

        protected override void LateFrame(float seconds) =>
            (edge.Position, edge.Scale, edge.Angle, edge.Alpha) = (part.Position, part.Scale, part.Angle, part.Alpha);
    }
}
