namespace Brassmoor.Model;

/// <summary>Keeps what was downloaded for live events, each file under the path that the server gave it.</summary>
public sealed class AssetCache(string saveDirectory)
{
    readonly string root = Path.GetFullPath(Path.Combine(saveDirectory, "Assets")) + Path.DirectorySeparatorChar;

    /// <summary>The file at a path such as "Assets/LiveEvents/Icon.png", or null when it is not here.</summary>
    public byte[]? Load(string path) => FileOf(path) is { } file && File.Exists(file) ? File.ReadAllBytes(file) : null;

    /// <summary>Keeps a file. Takes its time: not for the middle of a frame.</summary>
    public void Save(string path, ReadOnlySpan<byte> bytes)
    {
        var file = FileOf(path) ?? throw new ArgumentException($"The server may not write to {path}.", nameof(path));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        DurableFile.Write(file, bytes);
    }

    public void Clear()
    {
        if (Directory.Exists(root))
            Directory.Delete(root, recursive: true);
    }

    /// <summary>Null for whatever lies outside: the saves are next door.</summary>
    string? FileOf(string path)
    {
        var file = Path.GetFullPath(Path.Combine(saveDirectory, path + ".dat"));
        return file.StartsWith(root, StringComparison.Ordinal) ? file : null;
    }
}
