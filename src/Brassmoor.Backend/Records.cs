using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>
/// Reads what comes from outside: the bodies of requests, and files that anybody may have edited. A record may hold anything
/// in any place, so whoever looks into it goes by these ways, which find nothing where there is nothing of use.
/// </summary>
static class Records
{
    /// <summary>So long may a body or a record be, unpacked: many times a player's save.</summary>
    public const int MaxBytes = 4 << 20;

    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <summary>The object in these bytes. What is none, or could not be written again, is a <see cref="JsonException"/>.</summary>
    public static JsonObject Parse(ReadOnlySpan<byte> json)
    {
        try
        {
            var record = JsonNode.Parse(json, documentOptions: strict) as JsonObject ?? throw new JsonException("This is no JSON object.");
            _ = record.ToJsonString();
            return record;
        }
        catch (InvalidOperationException e)
        {
            throw new JsonException("A text in it is none.", e);
        }
    }

    public static byte[] Unpack(byte[] packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        var unpacked = new MemoryStream();
        var part = new byte[16384];
        for (int count; (count = gzip.Read(part)) > 0; unpacked.Write(part, 0, count))
            if (unpacked.Length + count > MaxBytes)
                throw new TooLongException();
        return unpacked.ToArray();
    }

    public static JsonNode? At(this JsonNode? node, string key) => (node as JsonObject)?[key];

    public static IEnumerable<JsonNode?> Entries(this JsonNode? node) => node as JsonArray ?? [];

    public static long? Whole(this JsonNode? node) => node is JsonValue && long.TryParse(node.ToString(), out var number) ? number : null;
}

/// <summary>More than anybody needs to send.</summary>
sealed class TooLongException : Exception;
