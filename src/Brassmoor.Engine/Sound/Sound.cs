namespace Brassmoor.Engine;

/// <summary>All that is heard of a screen. Until it is opened, and while there are no speakers, it is silent and otherwise the same.</summary>
public sealed class Sound : IDisposable
{
    /// <summary>A change from one song to the next is shorter.</summary>
    const float LongSilence = 5;

    readonly List<SoundSource> sources = [];
    SoundDevice? device;
    bool isPaused;
    float silentSeconds;

    /// <summary>Finds the speakers, now or when some are plugged in.</summary>
    /// <param name="driver">The name of the system's way to sound, such as "dummy" for none; null finds one.</param>
    public void Open(string? driver = null) => device ??= new(driver);

    /// <summary>Somebody may listen.</summary>
    public bool IsOpen => device != null;

    public SoundSource NewSource()
    {
        var source = new SoundSource();
        sources.Add(source);
        return source;
    }

    /// <summary>Silences a source for good.</summary>
    public void Remove(SoundSource source)
    {
        Silence(source);
        sources.Remove(source);
    }

    public void Dispose()
    {
        sources.ForEach(Silence);
        device?.Dispose();
        device = null;
    }

    static void Silence(SoundSource source)
    {
        source.Stop();
        source.StopEffects();
    }

    /// <summary>Halts every clip. What would play once meanwhile is left out, or all of it would sound together later.</summary>
    internal void Pause(bool paused)
    {
        isPaused = paused;
        if (paused)
            device?.Halt();
    }

    /// <summary>Where everything is switched off, the speakers are let go, as in a pause, but the clips pass on.</summary>
    internal void Step(float seconds)
    {
        silentSeconds = sources.TrueForAll(source => source.Volume == 0) ? silentSeconds + seconds : 0;
        var speakers = silentSeconds < LongSilence ? device : null;
        if (speakers == null)
            device?.Halt();
        else if (!isPaused)
            speakers.Step(seconds);
        foreach (var source in sources)
        {
            if (isPaused)
                source.StopEffects();
            else
                source.Step(seconds, speakers);
        }
    }
}
