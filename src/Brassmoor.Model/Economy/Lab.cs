namespace Brassmoor.Model;

/// <summary>
/// A world's research lab. It earns science in ticks, by itself as long as its energy lasts, and spends it on lasting
/// improvements of the world's shops.
/// </summary>
public abstract partial class Lab(LabConfiguration config)
{
    public const int NumTracks = 3;

    public readonly LabConfiguration config = config;

    /// <summary>Changed since the last save.</summary>
    public bool IsDirty;
}
