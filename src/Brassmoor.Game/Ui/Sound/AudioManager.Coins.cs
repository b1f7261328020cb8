namespace Brassmoor.Game;

// A street pays all evening, and nobody wants to hear that all evening as loud as at first.
public sealed partial class AudioManager
{
    /// <summary>The seconds in which most coins are forgotten, and how many in mind make the next one half as loud.</summary>
    const float CoinMemory = 4, EnoughCoins = 5;

    readonly float[] coinsInMind = new float[SoundEffect.Coins4 - SoundEffect.Coins1 + 1];

    /// <summary>The more often a shop pays, the softer. One that pays seldom is heard as on the first day.</summary>
    internal float ShareOf(SoundEffect effect) =>
        effect is >= SoundEffect.Coins1 and <= SoundEffect.Coins4 ? 1 / (1 + (coinsInMind[effect - SoundEffect.Coins1]++ / EnoughCoins)) : 1;

    void ForgetCoins(float seconds)
    {
        foreach (ref var coins in coinsInMind.AsSpan())
            coins *= MathF.Exp(-seconds / CoinMemory);
    }
}
