using System.IO.Compression;
using System.Text;

namespace Brassmoor.Model;

/// <summary>The bundle of an event's world: an archive of texts and pictures, and nothing that could be run.</summary>
public sealed class EventWorldContent : IContent
{
    const int MaxUnpackedBytes = 64 << 20;

    readonly Dictionary<string, byte[]> files = [];

    /// <summary>Throws when it is no archive, or a bomb.</summary>
    public EventWorldContent(byte[] archive)
    {
        using var zip = new ZipArchive(new MemoryStream(archive));
        var left = MaxUnpackedBytes;
        foreach (var entry in zip.Entries)
        {
            var file = Unpack(entry, left);
            left -= file.Length;
            files["/" + entry.FullName] = file;
        }
    }

    public string? Text(string bundle, string path) => files.TryGetValue(path, out var file) ? Encoding.UTF8.GetString(file) : null;

    public byte[]? Picture(string bundle, string path) => files.GetValueOrDefault(path);

    /// <summary>What an archive says of its lengths counts for nothing.</summary>
    static byte[] Unpack(ZipArchiveEntry entry, int maxBytes)
    {
        using var stream = entry.Open();
        var (file, part) = (new MemoryStream(), new byte[16384]);
        for (int count; (count = stream.Read(part)) > 0; file.Write(part, 0, count))
            if (file.Length + count > maxBytes)
                throw new InvalidDataException("The bundle is too large.");
        return file.ToArray();
    }
}
