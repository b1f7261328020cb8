namespace Brassmoor.Model;

/// <summary>Keeps what was downloaded for live events, each file under the path that the server gave it.</summary>
public sealed class AssetCache(string saveDirectory)
{
    readonly string root = Path.GetFullPath(Path.Combine(saveDirectory, "Assets")) + Path.DirectorySeparatorChar;

    /// <summary>The file at a path such as "Assets/LiveEvents/Icon.png", or null when it is not here, or cannot be read.</summary>
    public byte[]? Load(string path)
    {
        try
        {
            return FileOf(path) is { } file && File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Keeps a file. Takes its time: not for the middle of a frame.</summary>
    public void Save(string path, ReadOnlySpan<byte> bytes)
    {
        DurableFile.Write(FileOf(path) ?? throw new ArgumentException($"The server may not write to {path}.", nameof(path)), bytes);
    }

    /// <summary>Keeps a file if that can be done; else the next start downloads it again.</summary>
    internal Task TrySave(string path, byte[] bytes)
    {
        Try(() => Save(path, bytes), $"The file {path} of an event cannot be kept");
        return Task.CompletedTask;
    }

    /// <summary>Forgets a file, which turned out to be broken. If it cannot be deleted, the one that is downloaded next takes its place.</summary>
    internal void Delete(string path)
    {
        if (FileOf(path) is { } file && Path.Exists(file))
            Try(() => File.Delete(file), $"The file {path} of an event cannot be deleted");
    }

    public void Clear()
    {
        if (Directory.Exists(root))
            Directory.Delete(root, recursive: true);
    }

    static void Try(Action change, string trouble)
    {
        try
        {
            change();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Report(trouble, e.Message);
        }
    }

    /// <summary>Null for whatever lies outside: the saves are next door.</summary>
    string? FileOf(string path)
    {
        var file = Path.GetFullPath(Path.Combine(saveDirectory, path + ".dat"));
        return file.StartsWith(root, StringComparison.Ordinal) ? file : null;
    }
}
