using System.Numerics;
using SkiaSharp;

namespace Brassmoor.Art;

enum SliceKind
{
    /// <summary>What lies still.</summary>
    Ground,

    /// <summary>A part inside the building.</summary>
    Inner,

    /// <summary>A part with a cream edge of its own.</summary>
    Outer,

    /// <summary>A part that is hidden at rest.</summary>
    Extra,

    /// <summary>Hidden at rest, and with a cream edge of its own.</summary>
    Guest,
}

/// <summary>One of the slices into which a drawing is taken apart, from the back to the front.</summary>
/// <param name="Name">Of the part that it holds; empty for what lies still.</param>
/// <param name="Around">The point around which it moves.</param>
/// <param name="Window">It is seen only inside of this.</param>
sealed record Slice(string Name, SliceKind Kind, Vector2 Around, SKRect? Window)
{
    /// <summary>What it covers, without the weight of its outlines.</summary>
    public SKRect Space { get; private set; }

    /// <summary>It belongs to the silhouette of the whole.</summary>
    public bool IsOfTheHouse => Kind is SliceKind.Ground or SliceKind.Inner && Window == null;

    public bool HasOwnEdge => Kind is SliceKind.Outer or SliceKind.Guest;

    public bool IsHiddenAtRest => Kind is SliceKind.Extra or SliceKind.Guest;

    public void Grow(SKRect place) => Space = Space.IsEmpty ? place : SKRect.Union(Space, place);
}

/// <summary>
/// Takes a drawing apart: every part that can move becomes a slice, and so does what lies between two of them. The drawing is
/// gone through once for each of them, and the pen leaves out all that belongs to others.
/// </summary>
sealed class Slices
{
    readonly Func<int, bool> wanted;
    SKRect? window;
    bool isInPart;

    public Slices(Func<int, bool> wanted)
    {
        this.wanted = wanted;
        All.Add(new("", SliceKind.Ground, default, null));
    }

    /// <summary>Those met so far.</summary>
    public List<Slice> All { get; } = [];

    public bool IsWanted => wanted(All.Count - 1);

    public static List<Slice> Of(Action<Pen> art)
    {
        var slices = new Slices(_ => true);
        Pen.Measure(art, slices);
        return slices.All;
    }

    /// <summary>False inside another part, with which it moves.</summary>
    public bool Begin(string name, SliceKind kind, Vector2 around)
    {
        if (isInPart)
            return false;
        All.Add(new(name, kind, around, window));
        return isInPart = true;
    }

    public void End()
    {
        isInPart = false;
        Rest();
    }

    public void OpenWindow(SKRect place)
    {
        window = place;
        Rest();
    }

    public void CloseWindow()
    {
        window = null;
        Rest();
    }

    void Rest() => All.Add(new("", SliceKind.Ground, default, window));
}
