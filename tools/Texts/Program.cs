using System.Text.Encodings.Web;
using System.Text.Json;
using Brassmoor.Model;
using Brassmoor.Texts;

// Prints the texts that each language still lacks, as the lines to complete in content/texts/<code>.json.
var quoted = new JsonSerializerOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
var complete = true;
foreach (var language in Loc.languageConfigurations.Skip(1))
{
    var missing = Translation.Of(language.code).Missing;
    complete &= missing.Count == 0;
    Console.WriteLine($"{language.name}: {missing.Count} missing");
    foreach (var text in missing)
        Console.WriteLine($$"""  {"key": {{JsonSerializer.Serialize(text, quoted)}}, "value": ""},""");
}
return complete ? 0 : 1;
