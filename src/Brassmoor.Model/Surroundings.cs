using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Brassmoor.Model;

/// <summary>What a game stands on. Tests give it a clock of their own, a small content and a fixed seed.</summary>
public sealed class Surroundings
{
    /// <summary>The machine's clock and its monotonic counter.</summary>
    public TimeProvider Machine = TimeProvider.System;

    /// <summary>What the makers of this build chose.</summary>
    public Settings Settings = Settings.Read();

    /// <summary>The text files of the worlds and of the game itself.</summary>
    public IContent Content = new NoContent();

    /// <summary>The folder of the saves, or null for a game that leaves no trace.</summary>
    public GameStorageManager? Storage;

    /// <summary>Who played the first versions here; null when nobody knows. A save that they left is his.</summary>
    public string? OldUserGuid;

    /// <summary>What was downloaded for live events and stays on this machine.</summary>
    public AssetCache? Assets => field ??= Storage is { canWriteData: true } storage ? new(storage.saveDirectory) : null;

    /// <summary>The way to the game's server, with its address; null for a game without one.</summary>
    public HttpClient? Http;

    /// <summary>Takes notes of what the player does; null, as long as he has not asked for that.</summary>
    public IAnalytics? Analytics;

    /// <summary>The text beside the program that names what it is made with, and the licences of all that; null where it is missing.</summary>
    public string? Licences = Path.Combine(AppContext.BaseDirectory, "licences.txt") is var path && File.Exists(path) ? path : null;

    /// <summary>What the server is told of this machine.</summary>
    public Device Device = Device.This("");

    /// <summary>The player chose his language on this machine. A saved game brings its own only where he did not: it may be older than his choice.</summary>
    public bool IsLanguageChosen;

    /// <summary>How work is done that a frame must not wait for. On the spot, unless the game says <c>Task.Run</c>.</summary>
    public Func<Func<Task>, Task> Background = work => work();

    /// <summary>The first state of this game's dice.</summary>
    public int Seed;

    /// <summary>The arms of AB tests that new players get here, by the names of the tests. All others are drawn.</summary>
    public Dictionary<string, string> Arms = [];

    /// <summary>The same without saves and server: for a game that only tells why it cannot be played.</summary>
    public Surroundings WithoutStorage() => new() { Machine = Machine, Settings = Settings, Content = Content, Device = Device, Seed = Seed };

    static readonly ConditionalWeakTable<IContent, ConcurrentDictionary<string, WorldContent>> worlds = [];

    /// <summary>The records of a world's bundle. They are read once, however many games stand on the same content.</summary>
    internal WorldContent World(string bundle) => worlds.GetOrCreateValue(Content).GetOrAdd(bundle, name => new(Content, name));
}

/// <summary>Reads the game's text files: a bundle such as "world1", or "" for what is built in, and a path inside it.</summary>
public interface IContent
{
    /// <summary>The text at a path such as "/json/areas.json", or null when there is none.</summary>
    string? Text(string bundle, string path);

    /// <summary>A picture file that the bundle brings, such as "/shops/3_icon.png"; null when the game draws it itself.</summary>
    byte[]? Picture(string bundle, string path) => null;
}

/// <summary>No files at all.</summary>
public sealed class NoContent : IContent
{
    public string? Text(string bundle, string path) => null;
}
