using System.Reflection;
using System.Text.RegularExpressions;
using Brassmoor.Model;

namespace Brassmoor.Texts;

/// <summary>How well a language says what the game shows.</summary>
public sealed partial class Translation
{
    static readonly string[] shown = [.. new[] { "Brassmoor.Model", "Brassmoor.Game" }
        .SelectMany(name => CodeTexts.Of(Assembly.Load(name)))
        .Concat(ContentTexts.All)
        .Where(text => text.Length > 0)
        .Distinct()
        .Order(StringComparer.Ordinal)];

    readonly LocString[] texts;

    Translation(string code) => texts = [.. JsonReader.ParseLocStrings(BuiltIn.Text("json/" + code)), .. ContentTexts.OfEvents(code)];

    public static Translation Of(string code) => new(code);

    /// <summary>What it does not say, or has only room for.</summary>
    public IReadOnlyList<string> Missing => [.. shown.Except(texts.Where(text => text.value.Length > 0).Select(text => text.key))];

    /// <summary>Texts that nothing shows any more.</summary>
    public IReadOnlyList<string> Unused => [.. texts.Select(text => text.key).Except(shown)];

    /// <summary>Texts that say something without the English one's placeholders or colours.</summary>
    public IReadOnlyList<string> Broken => [.. texts.Where(text => Marks(text.key) != Marks(text.value)).Select(text => text.value)];

    static string Marks(string text) => string.Join(' ', Mark().Matches(text).Select(match => match.Value).Order());

    [GeneratedRegex("%[1-4]|<[^>]*>")]
    private static partial Regex Mark();
}
