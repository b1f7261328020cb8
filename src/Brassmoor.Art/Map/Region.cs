namespace Brassmoor.Art;

/// <summary>One area of the map: its ground, what grows and stands about on it, and the sights for which one stops.</summary>
/// <param name="Colours">The ground has the colour of the far hills.</param>
sealed record Region(Palette Colours)
{
    /// <summary>Small things without an outline; they fill the space that the road leaves. Named more often, seen more often.</summary>
    public Action<Backdrop, float, float>[] Growth = [(land, x, y) => land.Tree(x, y), (land, x, y) => land.Bush(x, y)];

    /// <summary>A floor in place of grass.</summary>
    public bool IsTiled;

    /// <summary>A picnic cloth in place of grass.</summary>
    public bool IsCloth;

    /// <summary>How much space each of them asks for: 1 is a meadow, 2 a tidy room.</summary>
    public float Room = 1;

    /// <summary>For the clearings, from the bottom; null leaves one free.</summary>
    public Sight?[] Sights = [];

    /// <summary>What lies flat in each clearing, around (0, 0): a field, a pond.</summary>
    public Action<Backdrop> Floor = _ => { };
}
