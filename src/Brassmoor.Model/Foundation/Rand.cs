using System.Numerics;

namespace Brassmoor.Model;

/// <summary>The dice of one game. The same seed rolls the same game.</summary>
public sealed class Rand(int seed)
{
    readonly Random random = new(seed);

    /// <summary>True with probability one half.</summary>
    public bool FiftyFifty => random.Next(2) == 0;

    /// <summary>1 or -1.</summary>
    public float Sign => FiftyFifty ? 1 : -1;

    /// <summary>From 0 to 1.</summary>
    public float F01 => random.NextSingle();

    /// <summary>True with a probability given as a fraction: 0.25 is one in four.</summary>
    public bool PercentageChance(float percent) => F01 < percent;

    /// <summary>From min to max, both included.</summary>
    public int IntFrom(int min, int max) => (int)random.NextInt64(min, max + 1L);

    public float FloatFrom(float min, float max) => min + (max - min) * F01;

    public T GetRandom<T>(IReadOnlyList<T> list) => list[random.Next(list.Count)];

    /// <summary>Every order is equally likely.</summary>
    public void Shuffle<T>(IList<T> list)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            var j = random.Next(i, list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
