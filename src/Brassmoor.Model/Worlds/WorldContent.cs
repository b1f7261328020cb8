namespace Brassmoor.Model;

/// <summary>The records of a world's bundle, as the content tells them. Games share them, so nobody writes to them.</summary>
public sealed class WorldContent
{
    public readonly AreaConfiguration[] areas;
    public readonly Dictionary<int, ZoneConfiguration> zones;
    public readonly ShopConfiguration[] shops;

    /// <summary>Null: the world has no lab.</summary>
    public readonly LabConfiguration? lab;

    /// <summary>The scenes of the story by their events; of two for one event the later counts.</summary>
    public readonly Dictionary<string, Narration> narrations = [];

    /// <summary>The faces of the people who live here, by their keys.</summary>
    public readonly Dictionary<string, CharacterExpression> characters = [];

    public WorldContent(IContent content, string bundle)
    {
        areas = JsonReader.ParseAreaConfigurations(content.Text(bundle, "/json/areas.json"));
        zones = areas.SelectMany(a => a.zoneIds).ToDictionary(id => id, id => Zone(content, bundle, id));
        shops = JsonReader.ParseShopConfigurations(content.Text(bundle, "/json/shops.json"));
        lab = JsonReader.ParseLabConfiguration(content.Text(bundle, "/json/lab.json"));
        foreach (var narration in JsonReader.ParseWorldNarrations(content.Text(bundle, "/json/narrations.json")))
            narrations[narration.type + narration.value] = narration;
        foreach (var character in JsonReader.ParseCharacterConfigurations(content.Text(bundle, "/json/characters.json")))
            characters[character.key] = new(bundle, character);
    }

    static ZoneConfiguration Zone(IContent content, string bundle, int id) =>
        JsonReader.ParseZoneConfiguration(content.Text(bundle, $"/json/zone{id}.json"))
        ?? throw new InvalidDataException($"The bundle {bundle} has no zone {id}");
}
