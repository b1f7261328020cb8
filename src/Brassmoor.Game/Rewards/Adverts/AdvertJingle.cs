using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The tune of every spot. It is heard while the town is silent.</summary>
sealed class AdvertJingle : Node
{
    SoundSource source = null!;
    bool isPlaying;

    protected override void Created() => source = Screen!.Sound.NewSource();

    /// <summary>Begins as soon as it has been rendered, where it would be by now.</summary>
    public void Play(float seconds)
    {
        source.Volume = this.Town.Game.Player.musicVolume;
        if (isPlaying || this.Town.Audio.FindClip(Jukebox.Jingle) is not { } clip)
            return;
        isPlaying = true;
        source.Play(clip, from: Math.Min(clip.Length - 1, (int)(seconds * Clip.Rate)));
    }

    public void Stop()
    {
        isPlaying = false;
        source.Stop();
    }
}
