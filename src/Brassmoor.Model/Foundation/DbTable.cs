namespace Brassmoor.Model;

/// <summary>What a table holds.</summary>
public interface IModel
{
    /// <summary>Whether it may be stored.</summary>
    bool IsValid { get; }
}

/// <summary>
/// Records by number, in the order in which their numbers first came. Seeds are built-in records that have a name
/// but no number yet; the server gives them one.
/// </summary>
public sealed class DbTable<T> where T : class, IModel
{
    readonly OrderedDictionary<int, T> table = [];
    readonly Dictionary<string, T> seeds = [];

    public int Count => table.Count;

    public IReadOnlyList<T> All => table.Values;

    public bool ContainsId(int id) => table.ContainsKey(id);

    /// <summary>The record of a number that the table is known to hold.</summary>
    public T Find(int id) => table[id];

    public T? FindById(int id) => table.GetValueOrDefault(id);

    /// <summary>The seed of a name.</summary>
    public T? FindById(string id) => seeds.GetValueOrDefault(id);

    /// <summary>Empties the table; the seeds stay.</summary>
    public void Clear() => table.Clear();

    /// <summary>Stores what comes from a save, unchecked.</summary>
    public void Initialize(int id, T model) => table[id] = model;

    /// <summary>Stores a seed, unchecked.</summary>
    public void Initialize(string id, T model) => seeds[id] = model;

    public bool Create(int id, T model) =>
        !ContainsId(id) ? Store(id, model) : Refuse("Create called when model already exists: ", id);

    public bool Update(int id, T model) =>
        ContainsId(id) ? Store(id, model) : Refuse("Update called when no model exists: ", id);

    /// <summary>Gives a seed its number. The seed is gone even when the record is refused.</summary>
    public bool Transfer(string strId, int id, T model) =>
        seeds.Remove(strId) ? Create(id, model) : Refuse("Transfer called when nothing exists: ", strId);

    bool Store(int id, T model)
    {
        if (!model.IsValid)
            return Refuse("Invalid model: ", id);
        table[id] = model;
        return true;
    }

    static bool Refuse(string why, object id)
    {
        Logger.Report(why + typeof(T).Name, id.ToString());
        return false;
    }
}
