using System.Numerics;

namespace Brassmoor.Engine;

/// <summary>How a text looks. All lengths are parts of the letter size.</summary>
public sealed record Lettering(Typeface Typeface, float Size, Vector4 Colour)
{
    /// <summary>The width of the outline on each side; 0 draws none.</summary>
    public float Outline { get; init; }

    public Vector4 OutlineColour { get; init; }

    /// <summary>How far below the outline a second one lies, as the thickness of the letters.</summary>
    public float Drop { get; init; }

    /// <summary>The colour that words take whose tag asks for this one: on paper bright colours must be darker to be read.</summary>
    public Func<Vector4, Vector4> TagColour { get; init; } = static colour => colour;

    /// <summary>Finds the pictures that stand amid a text by their names.</summary>
    public Func<string, Picture?>? FindPicture { get; init; }

    /// <summary>From one line to the next.</summary>
    public float LineHeight { get; init; } = 1.16f;
}
