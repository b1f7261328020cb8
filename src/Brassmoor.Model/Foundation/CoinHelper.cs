using System.Globalization;

namespace Brassmoor.Model;

/// <summary>
/// Coins are doubles that stay whole. Their texts show the first digits, cut off and never rounded up, so that nobody reads
/// more than he has: a long form with four and a short form with three. Each form can also write into a label's own buffer.
/// </summary>
public static class CoinHelper
{
    const int Longest = 64;

    /// <summary>The names of the thousands, from 10^3 on. Higher ones begin anew with a letter in front: a-mil, a-bil.</summary>
    static readonly LocKey[] suffixes = ["k", "mil", "bil", "tri", "quad", "quin", "sext", "sept", "oct", "non", "dec"];

    /// <summary>
    /// Whether large amounts end in letter pairs (AA, AB) in place of names. A player keeps the way he knows, so it changes
    /// with him, like the language.
    /// </summary>
    public static bool UseNewSuffixes = true;

    /// <summary>The sum as a whole number; halves go to the even neighbour. The largest double is the fullest purse.</summary>
    public static double SafeAdd(double d1, double d2) => Math.Round(Math.Min(d1 + d2, double.MaxValue));

    public static string GetLongString(double coins, bool showZeros = false) =>
        new(GetLongString(coins, showZeros, stackalloc char[Longest]));

    public static ReadOnlySpan<char> GetLongString(double coins, bool showZeros, Span<char> buffer) =>
        Format(coins, plainBelow: 1_000_000, digits: 4, showZeros, buffer);

    public static string GetShortString(double coins) => new(GetShortString(coins, stackalloc char[Longest]));

    public static ReadOnlySpan<char> GetShortString(double coins, Span<char> buffer) =>
        Format(coins, plainBelow: 10_000, digits: 3, showZeros: false, buffer);

    static ReadOnlySpan<char> Format(double coins, double plainBelow, int digits, bool showZeros, Span<char> buffer)
    {
        var text = new TextBuffer(buffer);
        if (coins >= double.MaxValue)
            text.Add("Maxed");
        else if (coins >= plainBelow)
            AddShortened(ref text, coins, digits, showZeros);
        else
            text.Add((long)Math.Round(coins, MidpointRounding.AwayFromZero));
        return text.Text;
    }

    static void AddShortened(ref TextBuffer text, double coins, int digits, bool showZeros)
    {
        // "d.ddddddddddddddE+ddd": the 15 digits that a double is sure of. More would show 1e24 as 999.9 of the suffix below.
        Span<char> scientific = stackalloc char[24];
        coins.TryFormat(scientific, out var length, "E14", CultureInfo.InvariantCulture);
        var exponent = int.Parse(scientific[18..length], CultureInfo.InvariantCulture);
        var whole = exponent % 3 + 1;
        scientific[1] = scientific[0];
        var shown = scientific.Slice(1, digits);

        text.Add(shown[..whole]);
        var decimals = showZeros ? shown[whole..] : shown[whole..].TrimEnd('0');
        if (decimals.Length > 0)
            text.Add('.');
        text.Add(decimals);
        text.Add(' ');
        AddSuffix(ref text, exponent / 3);
    }

    static void AddSuffix(ref TextBuffer text, int thousands)
    {
        if (thousands > 5 && UseNewSuffixes)
        {
            text.Add((char)('A' + (thousands - 6) / 26));
            text.Add((char)('A' + (thousands - 6) % 26));
            return;
        }
        if (thousands > suffixes.Length)
        {
            text.Add((char)('a' + (thousands - 12) / 10));
            text.Add('-');
            thousands = 2 + (thousands - 12) % 10;
        }
        text.Add(Loc.S(suffixes[thousands - 1]));
    }
}
