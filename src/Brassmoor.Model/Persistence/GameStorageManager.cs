namespace Brassmoor.Model;

public enum FileType { Data, Backup, Temp }

/// <summary>
/// The folder of the saved game. Whoever opens it keeps it for himself until he closes it, so that two copies of the game
/// cannot write over each other.
/// </summary>
public sealed class GameStorageManager : IDisposable
{
    /// <summary>The parts of the saved game, each a file of that name.</summary>
    public static readonly IReadOnlyList<string> AllParts = ["p", "t", "w1", "w2"];

    public readonly string saveDirectory;

    const string OwnershipName = "in-use", ClosingName = "closing";

    readonly Dictionary<string, StorageTrouble> news = [];

    /// <summary>Damaged files that another program holds. They are read past, and set aside before the next save.</summary>
    readonly HashSet<string> held = [];

    FileStream? ownership;

    /// <summary>Opens the folder, and makes it when there is none. Look at <see cref="Trouble"/> before you play.</summary>
    public GameStorageManager(string saveDirectory)
    {
        this.saveDirectory = saveDirectory;
        if (!IsWritable() || !ClearWay(OwnershipName))
            Trouble = StorageTrouble.NotWritable;
        else if ((ownership = Own()) == null)
            Trouble = File.Exists(Path.Combine(saveDirectory, OwnershipName)) ? StorageTrouble.InUse : StorageTrouble.NotWritable;
        else if (!Try(Open))
            Trouble = StorageTrouble.NotWritable;
    }

    /// <summary>Why there can be no saving, or <see cref="StorageTrouble.None"/>.</summary>
    public StorageTrouble Trouble { get; private set; }

    public bool canWriteData => Trouble == StorageTrouble.None;

    public string FilePath(string fileName, FileType fileType) => Path.Combine(saveDirectory, fileName + Extension(fileType));

    /// <summary>Something of that name is there. Whether it can be read is another matter.</summary>
    public bool FileExists(string fileName, FileType fileType) => Path.Exists(FilePath(fileName, fileType));

    public static string Extension(FileType fileType) => fileType switch
    {
        FileType.Data => ".dat",
        FileType.Backup => DurableFile.BackupExtension,
        FileType.Temp => DurableFile.WorkingExtension,
        _ => "",
    };

    /// <summary>The player has closed the game, and it needs the folder for a moment longer: whoever starts it again waits for that.</summary>
    public void AnnounceEnd() => Try(() =>
    {
        if (ownership != null)
            File.Create(Path.Combine(saveDirectory, ClosingName)).Dispose();
    });

    public void Dispose()
    {
        if (ownership == null)
            return;
        ownership.Dispose();
        Try(() => File.Delete(Path.Combine(saveDirectory, ClosingName)));
    }

    /// <summary>Makes the folder anew if somebody has deleted it while the game runs. True: all that was saved before has gone with it.</summary>
    internal bool Renew()
    {
        if (ownership != null && File.Exists(Path.Combine(saveDirectory, OwnershipName)))
            return false;
        ownership?.Dispose();
        Directory.CreateDirectory(saveDirectory);
        ownership = TryOwn() ?? throw new IOException("Another copy of the game has taken the folder.");
        return true;
    }

    /// <summary>Writes these parts together: all of them, or none.</summary>
    internal void Write(string playerGuid, IEnumerable<SavedPart> parts, string secret, bool replacesAll = false)
    {
        foreach (var path in held)
            DurableFile.SetAside(path);
        held.Clear();
        SaveTransaction.Write(
            saveDirectory,
            [.. parts.Select(part => (part.Code, HashedContainer.Seal(playerGuid, part.Code, part.Json, secret).ToBytes()))],
            replacesAll);
    }

    /// <summary>The file from which a part is read, or null when there is none. It may be of no use: then the next best follows after <see cref="FallBack"/>.</summary>
    internal string? PathToRead(string part)
    {
        var (data, backup) = (FilePath(part, FileType.Data), FilePath(part, FileType.Backup));
        if (held.Contains(data))
            return Path.Exists(backup) && !held.Contains(backup) ? backup : null;
        return Path.Exists(data) || Path.Exists(backup) ? data : null;
    }

    /// <summary>
    /// Sets a part's file aside and puts the next best in its place: the copy that was being written, then the backup.
    /// </summary>
    internal void FallBack(string part)
    {
        var data = FilePath(part, FileType.Data);
        var next = FileExists(part, FileType.Data) && FileExists(part, FileType.Temp) ? FileType.Temp : FileType.Backup;
        var useless = PathToRead(part) ?? data;
        if (!Try(() => DurableFile.SetAside(useless)) || (FileExists(part, next) && !Try(() => File.Move(FilePath(part, next), data))))
            held.Add(useless);
        news[part] = PathToRead(part) != null ? StorageTrouble.Restored : StorageTrouble.PartLost;
    }

    /// <summary>Has the player hear of something that happened before his game came up.</summary>
    internal void Tell(StorageTrouble trouble) => news[$"{trouble}"] = trouble;

    /// <summary>Takes the files of an old save out of use.</summary>
    internal void SetOldSaveAside()
    {
        foreach (var name in OldSaveFiles.Names)
            Try(() => DurableFile.SetAside(Path.Combine(saveDirectory, name)));
    }

    /// <summary>What happened to damaged and old files since this was asked last.</summary>
    internal IReadOnlyList<StorageTrouble> TakeNews()
    {
        if (news.Count == 0)
            return [];
        StorageTrouble[] taken = [.. news.Values.Distinct()];
        news.Clear();
        return taken;
    }

    /// <summary>Takes the whole saved game out of use, so that the next start begins anew. Nothing is destroyed.</summary>
    public void SetEverythingAside() => SaveTransaction.Write(saveDirectory, [], replacesAll: true);

    /// <summary>Of what the game is read from, only the reader can say whether it is of use: he looks for the next best, and tells the player.</summary>
    void Open()
    {
        Try(() => File.Delete(Path.Combine(saveDirectory, ClosingName))); // of a game that was killed as it closed
        ClearWay(SaveTransaction.ListName, FileAccess.Read);
        foreach (var part in AllParts)
        {
            ClearWay(part + DurableFile.BackupExtension, FileAccess.Read);
            ClearWay(part + DurableFile.WorkingExtension, FileAccess.Read);
        }
        DurableFile.Insist(() => SaveTransaction.Finish(saveDirectory));
        foreach (var part in AllParts)
            ClearWay(part + DurableFile.WorkingExtension);
    }

    /// <summary>Sets aside what bears a file's name and refuses itself: a folder, or a file of somebody else's. False: it stays.</summary>
    public bool ClearWay(string name, FileAccess access = FileAccess.ReadWrite)
    {
        var path = Path.Combine(saveDirectory, name);
        try
        {
            if (Path.Exists(path))
                File.Open(path, FileMode.Open, access, FileShare.ReadWrite).Dispose();
        }
        catch (UnauthorizedAccessException)
        {
            return Try(() => DurableFile.SetAside(path));
        }
        catch (IOException)
        {
            // In use, or damaged on the disk: whoever needs it will see.
        }
        return true;
    }

    static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    bool IsWritable()
    {
        try
        {
            Directory.CreateDirectory(saveDirectory);
            using var test = File.Create(Path.Combine(saveDirectory, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return DurableFile.IsDiskFull(e); // there may be room again soon
        }
    }

    /// <summary>Waits for a game that is about to end, and not for one that is played.</summary>
    FileStream? Own()
    {
        var (pause, patience) = (TimeSpan.FromSeconds(0.05), TimeSpan.FromSeconds(10));
        for (var waited = TimeSpan.Zero; ; waited += pause)
        {
            var isClosing = File.Exists(Path.Combine(saveDirectory, ClosingName)); // asked first: the file goes last
            if (TryOwn() is { } file)
                return file;
            if (!isClosing || waited > patience)
                return null;
            Thread.Sleep(pause);
        }
    }

    /// <summary>The system lets go of the file when the process ends, however it ends.</summary>
    FileStream? TryOwn()
    {
        try
        {
            return new FileStream(Path.Combine(saveDirectory, OwnershipName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
