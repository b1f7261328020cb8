namespace Brassmoor.Model;

/// <summary>
/// Save files that change together. All are written beside the old ones first; then a short list names them, and from that
/// moment the new ones count. Whoever finds the list after a power cut finishes what it says.
/// </summary>
internal static class SaveTransaction
{
    public const string ListName = "changes.txt";
    const string ReplacesAll = "*";

    /// <summary>Writes the files of these parts. With <paramref name="replacesAll"/> nothing else of the old game stays in use.</summary>
    public static void Write(string folder, IReadOnlyList<(string Part, byte[] Bytes)> files, bool replacesAll = false)
    {
        Finish(folder);
        foreach (var (part, bytes) in files)
            DurableFile.WriteWorkingCopy(DataPath(folder, part), bytes);
        var list = files.Select(file => file.Part).Concat(replacesAll ? [ReplacesAll] : []);
        DurableFile.Write(Path.Combine(folder, ListName), System.Text.Encoding.UTF8.GetBytes(string.Join('\n', list)));
        Finish(folder);
    }

    /// <summary>Brings a change to its end that was interrupted, if there is one.</summary>
    public static void Finish(string folder)
    {
        var listPath = Path.Combine(folder, ListName);
        if (!File.Exists(listPath))
            return;
        var list = File.ReadAllLines(listPath);
        foreach (var data in list.Select(part => DataPath(folder, part)).Where(data => File.Exists(DurableFile.WorkingCopy(data))))
        {
            if (Directory.Exists(data))
                DurableFile.SetAside(data);
            DurableFile.SwapIn(data);
        }
        if (list.Contains(ReplacesAll))
            SetOldAside(folder, list);
        DurableFile.FlushFolder(folder);
        File.Delete(listPath);
    }

    static void SetOldAside(string folder, string[] newParts)
    {
        foreach (var part in GameStorageManager.AllParts)
        {
            var data = DataPath(folder, part);
            DurableFile.SetAside(Path.ChangeExtension(data, DurableFile.BackupExtension));
            if (!newParts.Contains(part))
                DurableFile.SetAside(data);
        }
        foreach (var name in OldSaveFiles.Names)
            DurableFile.SetAside(Path.Combine(folder, name));
    }

    static string DataPath(string folder, string part) => Path.Combine(folder, part + ".dat");
}
