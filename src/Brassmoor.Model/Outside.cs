namespace Brassmoor.Model;

/// <summary>What the rules may know of the screen. The game writes these fields before each step; the rules only read them.</summary>
public sealed class Outside
{
    /// <summary>The game has come up: from now on it may be saved.</summary>
    public bool isStartupComplete;

    /// <summary>The world on the screen, 0 for none. The prologue is -1.</summary>
    public int worldIdInFocus;

    /// <summary>The stage on the screen, 0 for none; an endless stage is negative.</summary>
    public int stageIdInFocus;

    /// <summary>The map is on the screen.</summary>
    public bool isMapInFocus;
}
