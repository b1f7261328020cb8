using System.Text;

namespace Brassmoor.Backend;

/// <summary>Reads a request from a connection: as much of HTTP as a game needs to ask.</summary>
static class HttpReader
{
    const int MaxHeadBytes = 16384;

    /// <summary>The request, or the status that answers what is none.</summary>
    public static async Task<(Request? Request, int Status)> Read(Stream input, CancellationToken patience)
    {
        var (bytes, length, end) = (new byte[MaxHeadBytes], 0, 0);
        while ((end = bytes.AsSpan(0, length).IndexOf("\r\n\r\n"u8)) < 0)
        {
            if (length == bytes.Length)
                return (null, 431);
            length += await ReadSome(input, bytes.AsMemory(length), patience).ConfigureAwait(false);
        }
        var lines = Encoding.Latin1.GetString(bytes, 0, end).Split("\r\n");
        if (lines[0].Split(' ') is not [var method, ['/', ..] target, _]
            || !Uri.TryCreate($"http://{Header(lines, "Host")}{target}", UriKind.Absolute, out var url))
            return (null, 400);
        // Whoever knows a player's id is the player, so a web page must not ask in our name.
        if (!url.IsLoopback || Header(lines, "Origin") != null)
            return (null, 403);
        if (Header(lines, "Transfer-Encoding") != null || !long.TryParse(Header(lines, "Content-Length") ?? "0", out var expected) || expected < 0)
            return (null, 411);
        var start = bytes.AsMemory(end + 4, (int)Math.Min(length - end - 4, expected));
        var body = await ReadBody(input, start, expected, patience).ConfigureAwait(false);
        return body == null ? (null, 413) : (new(method, url.PathAndQuery, body), 0);
    }

    /// <summary>All that was sent, or null when it was too much. It is read to its end: before that, nobody listens to an answer.</summary>
    static async Task<byte[]?> ReadBody(Stream input, ReadOnlyMemory<byte> start, long expected, CancellationToken patience)
    {
        var (body, part, length) = (new MemoryStream(), new byte[16384], (long)start.Length);
        body.Write(start.Span);
        while (length < expected)
        {
            var count = await ReadSome(input, part, patience).ConfigureAwait(false);
            if ((length += count) <= Records.MaxBytes)
                body.Write(part, 0, count);
        }
        return length <= Records.MaxBytes ? body.ToArray() : null;
    }

    static async Task<int> ReadSome(Stream input, Memory<byte> room, CancellationToken patience) =>
        await input.ReadAsync(room, patience).ConfigureAwait(false) is > 0 and var count ? count : throw new EndOfStreamException();

    static string? Header(string[] lines, string name) =>
        lines.FirstOrDefault(line => line.StartsWith($"{name}:", StringComparison.OrdinalIgnoreCase))?[(name.Length + 1)..].Trim();
}
