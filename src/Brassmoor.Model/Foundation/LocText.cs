using System.Globalization;
using System.Runtime.CompilerServices;

namespace Brassmoor.Model;

/// <summary>
/// The English text under which the other languages file theirs. Write it as plain text where it is needed: the compiler
/// makes a LocKey of it, and by that the collector of texts finds it.
/// </summary>
public readonly record struct LocKey(string? English)
{
    public static implicit operator LocKey(string? english) => new(english);
}

/// <summary>What fills a placeholder. Numbers come as they are, so that nothing is allocated for them.</summary>
public readonly struct LocArg
{
    readonly string? text;
    readonly long number;
    readonly bool isNumber;
    readonly Func<string>? name;

    LocArg(string? text) => this.text = text;
    LocArg(long number) => (this.number, isNumber) = (number, true);

    /// <summary>A name that reads otherwise in another language.</summary>
    public LocArg(Func<string> name) => this.name = name;

    public bool IsNull => text == null && name == null && !isNumber;

    public static implicit operator LocArg(string? text) => new(text);
    public static implicit operator LocArg(long number) => new(number);
    public static implicit operator LocArg(double number) => new(number.ToString(CultureInfo.InvariantCulture));
    public static implicit operator LocArg(decimal number) => new(number.ToString(CultureInfo.InvariantCulture));

    internal void AppendTo(ref DefaultInterpolatedStringHandler result)
    {
        if (isNumber)
            result.AppendFormatted(number);
        else
            result.AppendLiteral(text ?? name!());
    }
}

/// <summary>A text that is kept in English and shown in the language of the moment.</summary>
public readonly struct LocText
{
    readonly string? text;
    readonly LocArg[]? args;
    readonly Func<string>? make;

    LocText(string? text, LocArg[]? args) => (this.text, this.args) = (text, args);

    public LocText(LocKey key, params LocArg[] args) : this(key.English, args) { }

    /// <summary>A text that is put together of names, amounts or times. It is made anew when the language changes.</summary>
    public LocText(Func<string> make) => this.make = make;

    /// <summary>A text that is the same in every language, such as a number.</summary>
    public static LocText Verbatim(string? text) => new(text, args: null);

    public static implicit operator LocText(string? english) => new(english, []);

    public override string ToString() => make?.Invoke() ?? (args == null ? text ?? "" : Loc.S(text, args));
}
