namespace Brassmoor.Model;

/// <summary>What a table holds.</summary>
public interface IModel
{
    /// <summary>Whether it may be stored.</summary>
    bool IsValid { get; }
}

/// <summary>Records by number, in the order in which their numbers first came.</summary>
public sealed class DbTable<T> where T : class, IModel
{
    readonly OrderedDictionary<int, T> table = [];

    public IReadOnlyList<T> All => table.Values;

    public bool ContainsId(int id) => table.ContainsKey(id);

    public T? FindById(int id) => table.GetValueOrDefault(id);

    public bool Create(int id, T model)
    {
        if (ContainsId(id))
            return Refuse("Create called when model already exists: ", id);
        if (!model.IsValid)
            return Refuse("Invalid model: ", id);
        table.Add(id, model);
        return true;
    }

    static bool Refuse(string why, int id)
    {
        Logger.Report(why + typeof(T).Name, $"{id}");
        return false;
    }
}
