namespace Brassmoor.Model;

/// <summary>
/// One save file's worth of the game: plain records whose field names are the keys in the file. A key, once written,
/// keeps its name, place and meaning for ever; what no code fills yet is carried along as it was read.
/// </summary>
public interface IContainer
{
    /// <summary>The name of the file, and of this part in the server's copy.</summary>
    string Code { get; }

    /// <summary>Lets the owners write their state into the records.</summary>
    void SaveIntoContainer(GameState game);

    /// <summary>Lets the owners take their state back out of the records.</summary>
    void LoadFromContainer(GameState game);
}
