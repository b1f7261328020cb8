using Brassmoor.Model;

namespace Brassmoor.Campaign;

/// <summary>The bundles of all campaign worlds, freshly made from the design.</summary>
public sealed class Campaign : IContent
{
    static readonly string[] bundles = ["tutorialworld", "world1", "world2"];

    readonly Dictionary<string, WorldMaker> worlds = [];

    public static Campaign Read(string design)
    {
        var campaign = new Campaign();
        foreach (var bundle in bundles) campaign.worlds[bundle] = new WorldMaker(Path.Combine(design, bundle));
        return campaign;
    }

    public string? Text(string bundle, string path) =>
        worlds.TryGetValue(bundle, out var world) ? world.Files.GetValueOrDefault(path) : null;

    /// <summary>Writes every file to folder/bundle/path.</summary>
    public void Save(string folder)
    {
        foreach (var (bundle, world) in worlds)
            foreach (var (path, text) in world.Files)
            {
                var file = Path.Combine(folder, bundle, path[1..]);
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                using var writer = File.CreateText(file);
                writer.Write(text);
            }
    }
}
