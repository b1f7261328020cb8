namespace Brassmoor.Model;

/// <summary>The files of an old save, found in the player's folder.</summary>
internal static class OldSaveFiles
{
    const string Player = "player", World1 = "world1", World2 = "world2";

    /// <summary>All that an old version may have left, client_data being of no use.</summary>
    public static IEnumerable<string> Names =>
        from name in (string[])[Player, World1, World2, "client_data"]
        from extension in (string[])[".dat", ".bak", ".baz", ".tmp"]
        select name + extension;

    /// <summary>
    /// Puts an old save in the place of the saved game, once. Whatever comes of it, the game can be played, the player hears what was lost,
    /// and the old files are kept.
    /// </summary>
    public static void TakeOver(Surroundings surroundings, GameStorageManager storage)
    {
        if (!Copies(storage, Player).Any())
            return;
        var lost = new List<StorageTrouble>();
        var save = OldSave.TryConvert(surroundings, Read(storage, Player), Read(storage, World1), Read(storage, World2), lost);
        var guid = Guid.TryParse(surroundings.OldUserGuid, out var known) ? known : Guid.NewGuid();
        var trouble = save == null ? StorageTrouble.OldSaveLost : new GameState(surroundings).CampaignDataService.ReplaceSave($"{guid}", save);
        if (trouble is StorageTrouble.DiskFull or StorageTrouble.NotSaved)
            lost = [StorageTrouble.OldSaveWaits];
        else if (trouble != StorageTrouble.None)
        {
            storage.SetOldSaveAside();
            lost = [StorageTrouble.OldSaveLost];
        }
        lost.ForEach(storage.Tell);
    }

    /// <summary>The best copy of a dictionary: an empty one when there never was a file, null when none can be read.</summary>
    static GameDictionary? Read(GameStorageManager storage, string name)
    {
        var copies = Copies(storage, name).ToList();
        if (copies.Count == 0)
            return new(name);
        return copies.Select(TryRead).FirstOrDefault(entries => entries is { Count: > 0 }) is { } best ? new(name, best) : null;
    }

    /// <summary>The file, then its copies, the later one first.</summary>
    static IEnumerable<string> Copies(GameStorageManager storage, string name)
    {
        var path = Path.Combine(storage.saveDirectory, name);
        return ((string[])[path + ".baz", path + ".bak"]).OrderByDescending(File.GetLastWriteTimeUtc).Prepend(path + ".dat").Where(Path.Exists);
    }

    static Dictionary<string, byte[]?>? TryRead(string path)
    {
        try
        {
            return Parse(File.ReadAllBytes(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            Logger.Report("A file of an old save cannot be read", $"{path}: {e.Message}");
            return null;
        }
    }

    /// <summary>A number of entries, each a name and a value, and both with their lengths before them.</summary>
    static Dictionary<string, byte[]?> Parse(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file));
        var entries = new Dictionary<string, byte[]?>();
        for (var left = reader.ReadInt32(); left != 0; left--)
        {
            var key = reader.ReadString();
            var length = reader.ReadInt32();
            if (length > file.Length - reader.BaseStream.Position)
                throw new FormatException($"\"{key}\" is longer than the file.");
            entries.Add(key, length < 0 ? null : reader.ReadBytes(length));
        }
        return entries;
    }
}
