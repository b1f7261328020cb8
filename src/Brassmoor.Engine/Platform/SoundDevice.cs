using SDL;
using static SDL.SDL3;

namespace Brassmoor.Engine;

/// <summary>The way to the speakers. Once found, it changes over to others by itself when they are unplugged.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>How often it looks for speakers while there are none.</summary>
    const float SearchSeconds = 3;

    /// <summary>All that has a way to speakers, or had one before it was halted.</summary>
    readonly List<SoundStream> streams = [];

    Task<SDL_AudioDeviceID> opening = Task.FromResult<SDL_AudioDeviceID>(0);
    SDL_AudioDeviceID device;
    float untilSearch;
    int known;

    /// <param name="driver">The name of the system's way to sound, such as "dummy" for none; null finds one.</param>
    public SoundDevice(string? driver)
    {
        if (driver != null)
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, driver);
        SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    public static SDL_AudioSpec Format => new() { format = SDL_AUDIO_S16, channels = 2, freq = Clip.Rate };

    /// <summary>While there are no speakers, tries again when others have been plugged in.</summary>
    public void Step(float seconds)
    {
        if (device != 0)
            return;
        if (opening is { IsCompleted: true, Result: not 0 })
        {
            device = opening.Result;
            streams.ForEach(stream => stream.Bind(device));
        }
        untilSearch -= seconds;
        if (device != 0 || untilSearch > 0 || !opening.IsCompleted)
            return;
        untilSearch = SearchSeconds;
        int found;
        SDL_free(SDL_GetAudioPlaybackDevices(&found));
        if (found != known)
            opening = Task.Run(Open); // it takes longer than a frame
        known = found;
    }

    /// <summary>A way for one clip; null while there are no speakers.</summary>
    public SoundStream? NewStream() => device == 0 ? null : new(streams, device);

    /// <summary>Halts everything until the next step. The speakers are let go: a machine whose speakers are in use does not fall asleep.</summary>
    public void Halt()
    {
        if (device == 0)
            return;
        SDL_CloseAudioDevice(device);
        (device, opening, untilSearch, known) = (0, Task.FromResult<SDL_AudioDeviceID>(0), 0, -1);
    }

    public void Dispose()
    {
        SDL_CloseAudioDevice(opening.Result);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    static SDL_AudioDeviceID Open()
    {
        var format = Format;
        return SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
    }
}
