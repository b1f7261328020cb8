namespace Brassmoor.Model;

/// <summary>The dice of one game.</summary>
public sealed class Rand(int seed)
{
    readonly Random random = new(seed);

    /// <summary>True with probability one half.</summary>
    public bool FiftyFifty => random.Next(2) == 0;
}
