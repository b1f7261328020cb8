using System.Collections.Concurrent;
using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>
/// Lets the band play in the background, so that nothing on the screen waits for it: all effects at once, the most frequent first,
/// and each song when it is first asked for.
/// </summary>
public sealed class Jukebox
{
    const string MusicFolder = "music/";

    /// <summary>What is heard in an area without a song of its own, such as a live event's.</summary>
    const string Theme = "penny_green";

    readonly Lazy<ScoreBook> book = new(() => new());
    readonly ConcurrentDictionary<string, Clip[]> effects = [];
    readonly Dictionary<string, int> lastTakes = [];
    readonly Random chance = new(1);

    /// <summary>A song takes 15 MB, so only the one that plays and the one before it are kept, the newer first.</summary>
    readonly List<(string Track, Task<Clip> Clip)> songs = [];

    public Jukebox() => Task.Run(() =>
    {
        foreach (var name in book.Value.Effects) effects[name] = book.Value.PlayEffect(name);
    });

    /// <summary>An effect by its name ("DialogOpen"), or a song by its track ("music/penny_green"); null while it is not ready.</summary>
    public Clip? Find(string name) => name.StartsWith(MusicFolder) ? FindSong(name[MusicFolder.Length..]) : FindEffect(name);

    /// <summary>Any take but the one heard last.</summary>
    Clip? FindEffect(string name)
    {
        if (!effects.TryGetValue(name, out var takes)) return null;
        var next = takes.Length == 1 ? 0 : (lastTakes.GetValueOrDefault(name) + 1 + chance.Next(takes.Length - 1)) % takes.Length;
        lastTakes[name] = next;
        return takes[next];
    }

    Clip? FindSong(string track)
    {
        if (songs.Count == 0 || songs[0].Track != track)
        {
            var known = songs.Find(song => song.Track == track);
            songs.Remove(known);
            if (songs.Count == 2) songs.RemoveAt(1);
            songs.Insert(0, known.Clip != null ? known : (track, Task.Run(() => Play(track))));
        }
        return songs[0].Clip.IsCompleted ? songs[0].Clip.Result : null;
    }

    Clip Play(string track) => book.Value.ReadSong(book.Value.Songs.Contains(track) ? track : Theme).Render();
}
