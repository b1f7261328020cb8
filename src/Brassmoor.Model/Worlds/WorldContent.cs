namespace Brassmoor.Model;

/// <summary>The records of a world's bundle, as the content tells them. Games share them, so nobody writes to them.</summary>
public sealed class WorldContent
{
    /// <summary>Where they come from, for the pictures that lie there too.</summary>
    public readonly IContent source;

    public readonly AreaConfiguration[] areas;
    public readonly Dictionary<int, ZoneConfiguration> zones;
    public readonly ShopConfiguration[] shops;

    /// <summary>What its makers would like to offer there. Only the older rules for offers ask for it.</summary>
    public readonly IapOfferDefinition[] offers;

    /// <summary>Null: the world has no lab.</summary>
    public readonly LabConfiguration? lab;

    /// <summary>The scenes of the story by their events; of two for one event the later counts.</summary>
    public readonly Dictionary<string, Narration> narrations = [];

    /// <summary>The faces of the people who live here, by their keys.</summary>
    public readonly Dictionary<string, CharacterExpression> characters = [];

    /// <summary>Where things stand on the map of a live event; the campaign's maps are drawn by hand.</summary>
    public readonly EventConfiguration? map;

    /// <summary>A world of the campaign: its bundle tells everything.</summary>
    public WorldContent(IContent content, string bundle) : this(
        content,
        bundle,
        JsonReader.ParseAreaConfigurations(content.Text(bundle, "/json/areas.json")),
        id => Zone(content, bundle, id),
        JsonReader.ParseLabConfiguration(content.Text(bundle, "/json/lab.json")))
    {
    }

    /// <summary>The world of a live event: one zone and a lab that come apart from the bundle, which several events may share.</summary>
    public WorldContent(IContent content, string bundle, ZoneConfiguration zone, LabConfiguration? lab)
        : this(content, bundle, [AreaConfiguration.Event], _ => zone, lab) =>
        map = JsonReader.ParseEventConfiguration(content.Text(bundle, "/json/config.json"));

    WorldContent(IContent content, string bundle, AreaConfiguration[] areas, Func<int, ZoneConfiguration> zone, LabConfiguration? lab)
    {
        (source, this.areas, this.lab) = (content, areas, lab);
        zones = areas.SelectMany(a => a.zoneIds).ToDictionary(id => id, zone);
        shops = JsonReader.ParseShopConfigurations(content.Text(bundle, "/json/shops.json"));
        offers = JsonReader.ParseInjectedOffers(content.Text(bundle, "/json/offers.json"));
        foreach (var narration in JsonReader.ParseWorldNarrations(content.Text(bundle, "/json/narrations.json")))
            narrations[narration.type + narration.value] = narration;
        foreach (var character in JsonReader.ParseCharacterConfigurations(content.Text(bundle, "/json/characters.json")))
            characters[character.key] = new(bundle, character);
    }

    static ZoneConfiguration Zone(IContent content, string bundle, int id) =>
        JsonReader.ParseZoneConfiguration(content.Text(bundle, $"/json/zone{id}.json"))
        ?? throw new InvalidDataException($"The bundle {bundle} has no zone {id}");
}
