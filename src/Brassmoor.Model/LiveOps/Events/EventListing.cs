namespace Brassmoor.Model;

/// <summary>"/events.json": the live events that the game brings along, for the server inside it.</summary>
public sealed class EventListings
{
    public EventListing[] events = [];
}

public sealed class EventListing
{
    public int id;
    public string code = ""; // the folder of its files
    public int runMinutes; // 0: as long as the event
    public string version = ""; // of all its files
}

/// <summary>"/field.json": how far people of the town came in an event, and when.</summary>
public sealed class EventFieldConfiguration
{
    public int[][][] people = []; // for each his steps: minutes, achievements, levels of all shops
}
