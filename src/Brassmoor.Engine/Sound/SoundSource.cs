namespace Brassmoor.Engine;

/// <summary>Something that sounds at one volume: a clip that can be followed and moved, and any number of short ones over it.</summary>
public sealed class SoundSource
{
    readonly List<Voice> effects = [];
    Voice? voice;

    /// <summary>1 is as rendered, 0 silent.</summary>
    public float Volume = 1;

    /// <summary>How much of the volume is left to the clip that Play began while something else goes before it.</summary>
    public float Share = 1;

    /// <summary>What Play played last.</summary>
    public Clip? Clip => voice?.Clip;

    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>Where in the clip it is, in pairs of samples.</summary>
    public int Position
    {
        get => voice?.Position ?? 0;
        set => voice?.Position = value;
    }

    /// <summary>Where in the clip it is, in seconds.</summary>
    public double Seconds => (double)Position / Clip.Rate;

    /// <summary>Plays a clip in place of the one before.</summary>
    /// <param name="from">The pair of samples with which it begins.</param>
    public void Play(Clip clip, bool loops = false, int from = 0)
    {
        Stop();
        voice = new(clip, loops, from);
    }

    /// <summary>Plays a clip once, over whatever else sounds here.</summary>
    /// <param name="share">How much of the volume it gets.</param>
    public void PlayOnce(Clip clip, float share = 1) => effects.Add(new(clip, false, 0, share));

    /// <summary>Ends the clip that Play began.</summary>
    public void Stop()
    {
        voice?.Dispose();
        voice = null;
    }

    internal void Step(float seconds, SoundDevice? device)
    {
        voice?.Step(seconds, device, Volume * Share);
        for (var i = effects.Count - 1; i >= 0; i--)
        {
            effects[i].Step(seconds, device, Volume);
            if (effects[i].IsPlaying)
                continue;
            effects[i].Dispose();
            effects.RemoveAt(i);
        }
    }

    internal void StopEffects()
    {
        foreach (var effect in effects)
            effect.Dispose();
        effects.Clear();
    }
}
