using Brassmoor.Engine;

namespace Brassmoor.Game;

public sealed partial class AudioManager
{
    readonly Dictionary<SoundSource, Tween> loops = [];

    /// <summary>Whoever lets a dialog stand open has soon heard enough of its loop, which sinks to a murmur in so many seconds.</summary>
    const float LoopFullSeconds = 8, LoopSinkSeconds = 16;

    /// <summary>Plays an effect again and again until EndLoopingSoundEffect; null when it cannot be heard.</summary>
    public SoundSource? LoopSoundEffect(SoundEffect effect)
    {
        if (Find(effect) is not { } clip)
            return null;
        var source = Screen!.Sound.NewSource();
        source.Volume = 0;
        source.Play(clip, loops: true);
        loops[source] = Motion.Play(new Sequence()
            .Append(Fade(source, sfxSource.Volume, VolumeChangeTime))
            .Wait(LoopFullSeconds)
            .Append(Fade(source, Softest * sfxSource.Volume, LoopSinkSeconds)));
        return source;
    }

    /// <summary>Fades it out. What does not loop, or no longer, is left alone.</summary>
    public void EndLoopingSoundEffect(SoundSource? source)
    {
        if (source == null || !loops.Remove(source, out var fadeIn))
            return;
        fadeIn.KillIfNecessary(autoComplete: false);
        Motion.Play(Fade(source, 0, VolumeChangeTime).OnKill(() => Screen!.Sound.Remove(source)));
    }
}
