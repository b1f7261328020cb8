namespace Brassmoor.Engine;

/// <summary>
/// An English text with up to four values for its %1 to %4. A label shows it in the player's language, and again whenever
/// that changes.
/// </summary>
public readonly record struct Phrase(string English, object? First = null, object? Second = null, object? Third = null, object? Fourth = null)
{
    /// <summary>Gives the text in the player's language; the game sets it.</summary>
    public static Func<Phrase, string> Translate { get; set; } = phrase => phrase.InEnglish();

    /// <summary>Counts the changes of the language, so that labels notice them.</summary>
    public static int Edition { get; private set; }

    /// <summary>Call it when Translate would give other texts than before.</summary>
    public static void LanguageChanged() => Edition++;

    public static implicit operator Phrase(string english) => new(english);

    string InEnglish()
    {
        var text = English;
        text = Fill(text, "%1", First);
        text = Fill(text, "%2", Second);
        text = Fill(text, "%3", Third);
        return Fill(text, "%4", Fourth);
    }

    static string Fill(string text, string place, object? value) => value == null ? text : text.Replace(place, value.ToString());
}
