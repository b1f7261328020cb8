namespace Brassmoor.AutoPlay;

/// <summary>
/// A piece of a player's life that must go well, told from his side. Each has a file of its own in Scenes, and a line in the table here.
/// </summary>
/// <param name="name">For the command line.</param>
/// <param name="from">The stage at which it begins.</param>
/// <param name="beginsInPrologue">The player's story begins in the prologue.</param>
/// <param name="isCurious">He tries everything, and is in no hurry.</param>
abstract class Scene(string name, int from = 1, bool beginsInPrologue = false, bool isCurious = false)
{
    public static readonly Scene[] All =
    [
        new FirstArea(),
        new Shopping(),
        new Prologue(),
        new Travel(),
        new Adverts(),
        new LiveEvent("event", "frost"),
        new LiveEvent("event-trucks", "trucks"),
        new LiveEvent("event-moor", "moor"),
        new Counting(),
        new OldSave("old-save", 10600, 28),
        new OldSave("old-save-runs", 10890, 50),
        new OldSave("old-save-worlds", 21000, 100),
    ];

    public string Name => name;

    public int From => from;

    public bool BeginsInPrologue => beginsInPrologue;

    public bool IsCurious => isCurious;

    /// <summary>Puts into the player's folder what he brings along.</summary>
    public virtual void Pack(string folder)
    {
    }

    /// <summary>False when something went wrong.</summary>
    public abstract bool Play(Session player);
}
