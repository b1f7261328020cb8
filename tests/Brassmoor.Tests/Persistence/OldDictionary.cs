using System.Buffers.Binary;
using System.Text;

namespace Brassmoor.Tests.Persistence;

/// <summary>Writes a file as the first versions did: a number of entries, each a name and the bytes of a value, with their lengths.</summary>
sealed class OldDictionary
{
    public readonly Dictionary<string, byte[]?> Entries = [];

    /// <summary>A value as its C# type says. An array becomes a list, with its length under "Count".</summary>
    public object? this[string key]
    {
        set
        {
            if (value is not Array list)
            {
                Entries[key] = Bytes(value);
                return;
            }
            this[$"{key} Count"] = list.Length;
            for (var i = 0; i < list.Length; i++)
                this[$"{key} {i}"] = list.GetValue(i);
        }
    }

    /// <summary>How many lengths a file has: of itself, of the names and of the values.</summary>
    public int NumLengths => 1 + 2 * Entries.Count;

    /// <param name="wrongLength">Which of the lengths is far too large; -1 = none.</param>
    public byte[] ToFile(int wrongLength = -1)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        var place = 0;
        writer.Write(Length(Entries.Count));
        foreach (var (key, value) in Entries)
        {
            writer.Write7BitEncodedInt(Length(Encoding.UTF8.GetByteCount(key)));
            writer.Write(Encoding.UTF8.GetBytes(key));
            writer.Write(Length(value?.Length ?? -1));
            writer.Write(value ?? []);
        }
        return file.ToArray();

        int Length(int right) => place++ == wrongLength ? int.MaxValue : right;
    }

    static byte[]? Bytes(object? value) => value switch
    {
        null => null,
        int number => Write(4, bytes => BinaryPrimitives.WriteInt32LittleEndian(bytes, number)),
        long number => Write(8, bytes => BinaryPrimitives.WriteInt64LittleEndian(bytes, number)),
        float number => Write(4, bytes => BinaryPrimitives.WriteSingleLittleEndian(bytes, number)),
        double number => Write(8, bytes => BinaryPrimitives.WriteDoubleLittleEndian(bytes, number)),
        bool flag => [flag ? (byte)1 : (byte)0],
        string text => Encoding.UTF8.GetBytes(text),
        DateTime instant => Bytes(instant.Ticks),
        _ => throw new ArgumentException($"{value}"),
    };

    static byte[] Write(int length, Action<byte[]> write)
    {
        var bytes = new byte[length];
        write(bytes);
        return bytes;
    }
}
