using System.Text.Json;

namespace Brassmoor.Texts;

/// <summary>The texts that the worlds' bundles show.</summary>
public static class ContentTexts
{
    static readonly string[] shown = ["name", "description", "levelName", "text"];

    public static IEnumerable<string> All => Directory
        .EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "content"), "*.json", SearchOption.AllDirectories)
        .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}events{Path.DirectorySeparatorChar}"))
        .SelectMany(file => Of(JsonDocument.Parse(File.ReadAllText(file)).RootElement));

    static IEnumerable<string> Of(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Array => element.EnumerateArray().SelectMany(Of),
        JsonValueKind.Object => element.EnumerateObject().SelectMany(field =>
            shown.Contains(field.Name) && field.Value.ValueKind == JsonValueKind.String ? [field.Value.GetString()!] : Of(field.Value)),
        _ => [],
    };
}
