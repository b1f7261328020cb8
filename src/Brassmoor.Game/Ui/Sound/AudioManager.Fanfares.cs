namespace Brassmoor.Game;

// A fanfare is heard over the song, not against it.
public sealed partial class AudioManager
{
    /// <summary>The least that the song keeps of its volume: 14 dB below the fanfare.</summary>
    const float Behind = 0.3f;

    /// <summary>Until the one that ends last has died away.</summary>
    float fanfareSeconds;

    /// <summary>How much of its volume the song has, whatever else fades it.</summary>
    internal float ShareOfSong
    {
        get => musicSource1.Share;
        private set => musicSource1.Share = musicSource2.Share = value;
    }

    static bool IsFanfare(SoundEffect effect) => effect is SoundEffect.GoldenRimReward3 or SoundEffect.ItemFound
        or SoundEffect.LevelComplete or SoundEffect.LevelCompleteFailed or SoundEffect.LevelCompleteTextLanding
        or SoundEffect.PortalReveal or SoundEffect.ShopUnlock or SoundEffect.StorePurchaseSuccessful or SoundEffect.VariableRewardOpen;

    /// <summary>The song steps back at once, and returns while the last notes ring.</summary>
    void LetFanfarePass(float seconds)
    {
        var change = fanfareSeconds > AudioFadeSeconds ? -seconds / VolumeChangeTime : seconds / AudioFadeSeconds;
        ShareOfSong = Math.Clamp(ShareOfSong + change, Behind, 1);
        fanfareSeconds = Math.Max(0, fanfareSeconds - seconds);
    }
}
