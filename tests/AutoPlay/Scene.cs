namespace Brassmoor.AutoPlay;

/// <summary>
/// A piece of a player's life that must go well, told from his side. Each has a file of its own in Scenes, and a line in the table here.
/// </summary>
/// <param name="name">For the command line.</param>
/// <param name="from">The stage at which it begins.</param>
abstract class Scene(string name, int from = 1)
{
    public static readonly Scene[] All =
    [
        new FirstArea(),
        new Shopping(),
    ];

    public string Name => name;

    public int From => from;

    /// <summary>False when something went wrong.</summary>
    public abstract bool Play(Session player);
}
