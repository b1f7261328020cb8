using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What is heard: the song of the place, and one effect at a time or many.</summary>
public sealed class AudioManager : Node
{
    /// <summary>Plays an effect once.</summary>
    public void PlaySoundEffect(SoundEffect effect) { }

    /// <summary>Proposes an effect, of which only the most important of this frame is heard.</summary>
    public void SuggestSoloSoundEffect(SoundEffect effect) { }
}
