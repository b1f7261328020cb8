using System.Collections.Concurrent;

namespace Brassmoor.Model;

/// <summary>A part of the game as text, taken at one moment.</summary>
internal readonly record struct SavedPart(string Code, string Json);

/// <summary>How a save went, and what waited for it.</summary>
internal readonly record struct SaveOutcome(StorageTrouble Trouble, IReadOnlyList<Action> Waiting);

/// <summary>Packs and writes saves behind the game's back, one after the other, and keeps the outcome for the next step.</summary>
internal sealed class SaveWriter(Surroundings surroundings)
{
    readonly ConcurrentQueue<SaveOutcome> outcomes = new();

    /// <summary>Each part as it was saved last, and those of them that are not on the disk yet.</summary>
    readonly Dictionary<string, SavedPart> latest = [];
    readonly HashSet<string> unwritten = [];

    Task last = Task.CompletedTask;

    public bool IsBusy => !last.IsCompleted;

    /// <param name="waiting">What is to be done once these parts are on the disk; it comes back with the outcome.</param>
    public void Write(string playerGuid, IReadOnlyList<SavedPart> parts, IReadOnlyList<Action> waiting, bool replacesAll = false)
    {
        var before = last;
        last = surroundings.Background(async () =>
        {
            await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            outcomes.Enqueue(new(TryWrite(playerGuid, parts, replacesAll), waiting));
        });
    }

    /// <summary>How the next finished save went.</summary>
    public bool TryTakeOutcome(out SaveOutcome outcome) => outcomes.TryDequeue(out outcome);

    /// <summary>Waits until everything is on the disk.</summary>
    public void Finish() => last.Wait();

    /// <summary>What cannot be written now goes along with the next save.</summary>
    StorageTrouble TryWrite(string playerGuid, IReadOnlyList<SavedPart> parts, bool replacesAll)
    {
        if (!replacesAll)
            foreach (var part in parts)
            {
                latest[part.Code] = part;
                unwritten.Add(part.Code);
            }
        try
        {
            DurableFile.Insist(() => Write(playerGuid, parts, replacesAll));
            return StorageTrouble.None;
        }
        catch (Exception e)
        {
            return DurableFile.IsDiskFull(e) ? StorageTrouble.DiskFull : StorageTrouble.NotSaved;
        }
    }

    void Write(string playerGuid, IReadOnlyList<SavedPart> parts, bool replacesAll)
    {
        if (surroundings.Storage!.Renew())
            unwritten.UnionWith(latest.Keys);
        var all = replacesAll ? parts : unwritten.Select(code => latest[code]);
        surroundings.Storage.Write(playerGuid, all, surroundings.Settings.SaveContainerHashSecret, replacesAll);
        unwritten.Clear();
    }
}
