using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>Replaces a file whole, or throws and leaves it. The one before may stay beside it as a ".bak".</summary>
public delegate void WriteFile(string path, ReadOnlySpan<byte> bytes);

/// <summary>Keeps each player in a file of his own.</summary>
public sealed class UserStore
{
    readonly string? folder;
    readonly WriteFile? write;
    readonly Dictionary<Guid, User> users = [];

    /// <summary>Remembers the players until the program ends.</summary>
    public UserStore()
    {
    }

    /// <summary>Keeps the players in a folder.</summary>
    public UserStore(string folder, WriteFile write)
    {
        (this.folder, this.write) = (folder, write);
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.EnumerateFiles(folder, "*.json"))
            if (Guid.TryParseExact(Path.GetFileNameWithoutExtension(file), "D", out var guid)
                && (TryRead(file) ?? TryRead(Path.ChangeExtension(file, ".bak"))) is { } record)
                users[guid] = new(guid, record);
    }

    public IReadOnlyCollection<User> All => users.Values;

    /// <summary>The player with this id. One that is not known yet is new, and remembered once he is kept.</summary>
    public User this[Guid guid] => users.GetValueOrDefault(guid) ?? new(guid, []);

    /// <summary>Remembers a player, and puts him into his file.</summary>
    public void Keep(User user)
    {
        users[user.Guid] = user;
        if (folder != null)
            write!(Path.Combine(folder, $"{user.Guid}.json"), Encoding.UTF8.GetBytes(user.Record.ToJsonString()));
    }

    /// <summary>Two damaged files cost what the server knew, not the game.</summary>
    static JsonObject? TryRead(string file)
    {
        try
        {
            return Records.Parse(File.ReadAllBytes(file));
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
