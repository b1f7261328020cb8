using System.Globalization;

namespace Brassmoor.Model;

/// <summary>A language that the game speaks.</summary>
public sealed class LanguageConfiguration(string name, string code, string culture, string date, string time)
{
    /// <summary>As its speakers call it.</summary>
    public readonly string name = name;

    public readonly string code = code;

    /// <summary>How it writes dates and times. The patterns are ours: the runtime brings none along.</summary>
    public readonly CultureInfo cultureInfo = new(culture) { DateTimeFormat = { ShortDatePattern = date, ShortTimePattern = time } };
}
