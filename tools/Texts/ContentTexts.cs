using System.Text.Json;
using Brassmoor.Model;

namespace Brassmoor.Texts;

/// <summary>The texts that the worlds, the live events and the store's first shelf show, and those that an event brings along in other languages.</summary>
public static class ContentTexts
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content");

    static readonly string[] shown = ["name", "description", "levelName", "text", "title"];

    public static IEnumerable<string> All => Directory
        .EnumerateFiles(folder, "*.json", SearchOption.AllDirectories)
        .Select(File.ReadAllText)
        .Append(BuiltIn.Text("json/store")!)
        .SelectMany(file => Of(JsonDocument.Parse(file).RootElement));

    /// <summary>What the live events say in a language.</summary>
    public static IEnumerable<LocString> OfEvents(string languageCode) => Directory
        .EnumerateDirectories(Path.Combine(folder, "events"))
        .Select(each => Path.Combine(each, "config.json"))
        .Where(File.Exists) // a build leaves the folder of an event that is gone
        .SelectMany(config => JsonReader.Parse(File.ReadAllText(config), EventsJson.Default.EventWorldConfigDefinition)!.languages)
        .Where(language => language.languageCode == languageCode)
        .SelectMany(language => language.locStrings);

    static IEnumerable<string> Of(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Array => element.EnumerateArray().SelectMany(Of),
        JsonValueKind.Object => element.EnumerateObject().SelectMany(field =>
            shown.Contains(field.Name) && field.Value.ValueKind == JsonValueKind.String ? [field.Value.GetString()!] : Of(field.Value)),
        _ => [],
    };
}
