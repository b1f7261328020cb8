using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>A player as the server remembers him. Everything lies in one record, just as it is written to his file.</summary>
public sealed class User
{
    /// <summary>The parts of the saved game.</summary>
    static readonly string[] parts = ["p", "t", "w1", "w2"];

    /// <summary>A run takes less than a thousand years, whatever a save says.</summary>
    const long MaxRunMs = 31_557_600_000_000;

    /// <summary>Who he is. What a record says of that counts for nothing.</summary>
    public readonly Guid Guid;

    public readonly JsonObject Record;

    public User(Guid guid, JsonObject record)
    {
        (Guid, Record) = (guid, record);
        record["user_guid"] = guid.ToString();
    }

    /// <summary>Gifts and news for him: {id, dialog_title, name_thing_found, note, button, rewards}.</summary>
    public JsonArray Messages => List("messages");

    /// <summary>What his game shall do: {id, key, details}.</summary>
    public JsonArray Commands => List("keyed_commands");

    /// <summary>What he has bought, and what he has only ordered.</summary>
    public JsonArray Purchases => List("purchases");

    /// <summary>What he has paid, and when.</summary>
    public IEnumerable<(long Ms, long Cents)> Payments => Purchases.Where(purchase => !IsPending(purchase))
        .Select(purchase => (purchase.At("created_at_ms").Whole() ?? 0, purchase.At("usd_cents").Whole() ?? 0));

    /// <summary>When he came here first.</summary>
    public long? CreatedAtMs => Record["created_at_ms"].Whole();

    /// <summary>His saved game, part by part; empty while there is none.</summary>
    public JsonObject Save => Part("save", new JsonObject());

    /// <summary>What he has done in live events, by their ids.</summary>
    public JsonObject Events => Part("events", new JsonObject());

    /// <summary>Takes in what he has done in an event. The one that he has not touched for longest makes room.</summary>
    public JsonObject KeepEvent(int id, JsonObject record, EventResult best, int max)
    {
        var kept = new JsonObject
        {
            ["data"] = record.DeepClone(),
            ["achievements"] = best.Achievements,
            ["levels"] = best.Levels,
            ["reached_after_ms"] = best.ReachedAfterMs,
        };
        Events[$"{id}"] = kept;
        while (Events.Count > max)
            Events.Remove(Events.MinBy(other => other.Value.At("last_updated_ms").Whole() ?? long.MaxValue).Key);
        return kept;
    }

    /// <summary>The best that he has reached in an event.</summary>
    public static EventResult Result(JsonNode kept) =>
        new((int)(kept.At("achievements").Whole() ?? 0), (int)(kept.At("levels").Whole() ?? 0), kept.At("reached_after_ms").Whole() ?? 0);

    /// <summary>This device plays for him from now on.</summary>
    public void Login(JsonObject? session, long nowMs)
    {
        Record["created_at_ms"] ??= nowMs;
        Record["current_session"] = session?.DeepClone();
    }

    /// <summary>There is a saved game of his, and another device than this one played it last.</summary>
    public bool IsHeldByAnother(JsonNode? session) =>
        Save.Count > 0 && Record["current_session"].At("did")?.ToString() is { Length: > 0 } holder && holder != session.At("did")?.ToString();

    /// <summary>Who he is, and who plays for him.</summary>
    public JsonObject Metadata() => new()
    {
        ["user_guid"] = Record["user_guid"]!.DeepClone(),
        ["gc_id"] = "",
        ["gpg_id"] = "",
        ["created_at_ms"] = Record["created_at_ms"]?.DeepClone(),
        ["current_session"] = Record["current_session"]?.DeepClone(),
    };

    /// <summary>Takes in the parts that have changed; the others are null and stay.</summary>
    public void TakeIn(JsonObject changed, long nowMs)
    {
        if (parts.Any(part => changed[part] is not (null or JsonObject)))
            throw new JsonException("A part of the save is none.");
        foreach (var part in parts.Where(part => changed[part] != null))
            Save[part] = changed[part]!.DeepClone();
        Record["saved_at_ms"] = nowMs;
    }

    /// <summary>How far his save goes, for the choice between several.</summary>
    public JsonObject LastSave() => new()
    {
        ["hsu"] = Save["p"].At("p").At("hsu").Whole() ?? 0,
        ["g"] = Save["p"].At("inv").At("g").Whole() ?? 0,
        ["ms"] = Record["saved_at_ms"].Whole() ?? 0,
    };

    /// <summary>The shortest time in which he went through an area, or null.</summary>
    public long? BestRunMs(int area)
    {
        var areas = new[] { "w1", "w2" }.SelectMany(world => Save[world].At("d").At("emp").Entries());
        var runs = areas.FirstOrDefault(entry => entry.At("eid").Whole() == area).At("br").Entries();
        return runs.Select(run => run.At("ms").Whole()).Where(ms => ms is > 0 and < MaxRunMs).Min();
    }

    /// <summary>It is ordered, and not paid.</summary>
    public static bool IsPending(JsonNode? purchase) => purchase.At("state")?.ToString() == "pending";

    JsonArray List(string name) => Part(name, new JsonArray());

    T Part<T>(string name, T empty) where T : JsonNode
    {
        if (Record[name] is T part)
            return part;
        Record[name] = empty;
        return empty;
    }
}
