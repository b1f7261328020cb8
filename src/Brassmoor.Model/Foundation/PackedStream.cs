namespace Brassmoor.Model;

/// <summary>Unpacking what comes from outside. What a packed file says of its length counts for nothing: a small one may hold gigabytes.</summary>
static class PackedStream
{
    /// <summary>All that is in it, and then it is closed. Throws <see cref="InvalidDataException"/> when that is too much.</summary>
    public static byte[] ReadAll(this Stream packed, int maxBytes)
    {
        using var stream = packed;
        var (file, part) = (new MemoryStream(), new byte[16384]);
        for (int count; (count = stream.Read(part)) > 0; file.Write(part, 0, count))
            if (file.Length + count > maxBytes)
                throw new InvalidDataException($"There is more than {maxBytes} bytes in it.");
        return file.ToArray();
    }
}
