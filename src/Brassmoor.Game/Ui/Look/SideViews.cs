using System.Numerics;
using Brassmoor.Engine;
using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>In a window wider than the canvas the game lies there like a printed strip, on a view of the country in which it plays.</summary>
public sealed class SideViews : Node
{
    const float Wide = 5000, Line = 9, Rim = 22, Shadow = 20;

    static readonly Vector4 shade = Colour.Hex(0x2A0A6A, 0.05f);

    readonly View old = new(), view = new();
    Zone? zone;

    public SideViews() => Children = [old, view, .. Frame(0, -1), .. Frame(1, 1)];

    /// <param name="animate">The country changes before the player's eyes.</param>
    public void Show(Zone zone, bool animate)
    {
        this.zone = zone;
        if (!animate)
            view.Show(Seen);
    }

    /// <summary>Nobody sees the sides of a narrow window, and nothing is drawn for them.</summary>
    Zone? Seen => Screen!.HasSides ? zone : null;

    /// <summary>A new view waits until it is drawn, and fades in over the old one.</summary>
    protected override void LateFrame(float seconds)
    {
        if (view.Alpha < 1)
        {
            if (!Screen!.Pictures.IsDrawing)
                view.Alpha = Math.Min(1, view.Alpha + (seconds / Beat.One));
        }
        else if (view.Zone != Seen)
        {
            old.Show(view.Zone);
            view.Show(Seen);
            view.Alpha = old.Zone == null ? 1 : 0;
            Screen!.Prepare(view);
        }
        else
            old.Show(null);
    }

    /// <param name="edge">Of the canvas, as a share of its width.</param>
    /// <param name="outwards">The direction that leads away from it.</param>
    static IEnumerable<Node> Frame(float edge, float outwards)
    {
        yield return Band(Wide, shade);
        yield return Band(Line + Rim + Shadow, Ink.Plum with { W = 0.28f });
        yield return Band(Line + Rim, Ink.Chalk);
        yield return Band(Line, Ink.Plum);

        Flat Band(float width, Vector4 colour) => new()
        {
            Tint = colour,
            Box = Box.Fill with
            {
                AnchorMin = new(edge, 0),
                AnchorMax = new(edge, 1),
                OffsetMin = new(Math.Min(0, width * outwards), 0),
                OffsetMax = new(Math.Max(0, width * outwards), 0),
            },
        };
    }

    /// <summary>What lies on both sides. In the widest windows one also sees its reflection.</summary>
    sealed class View : Node
    {
        readonly Image[] left = [Piece(-1), Piece(-2)], right = [Piece(1), Piece(2)];

        public View() => Children = [.. left, .. right];

        public Zone? Zone { get; private set; }

        public void Show(Zone? zone)
        {
            if (Zone == zone)
                return;
            (Zone, IsActive) = (zone, zone != null);
            foreach (var piece in left)
                piece.Picture = Find("left");
            foreach (var piece in right)
                piece.Picture = Find("right");

            Picture? Find(string side) => zone == null
                ? null : zone.world.Find($"/level/{zone.BackgroundName}_{side}.png") ?? Pictures.Find("world1", $"/level/green_{side}.png");
        }

        static Image Piece(int place) => new()
        {
            Box = Box.At(new(0.5f, 0), Screen.CanvasWidth, Land.ViewHeight, place * Screen.CanvasWidth, Land.ViewHeight / 2),
            Scale = new(place % 2 == 0 ? -1 : 1, 1),
        };
    }
}
