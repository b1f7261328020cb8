using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>A player as the server remembers him. Everything lies in one record, just as it is written to his file.</summary>
public sealed class User(JsonObject record)
{
    /// <summary>The parts of the saved game.</summary>
    static readonly string[] parts = ["p", "t", "w1", "w2"];

    public readonly JsonObject Record = record;

    /// <summary>Gifts and news for him: {id, dialog_title, name_thing_found, note, button, rewards}.</summary>
    public JsonArray Messages => List("messages");

    /// <summary>What his game shall do: {id, key, details}.</summary>
    public JsonArray Commands => List("keyed_commands");

    /// <summary>What he has bought.</summary>
    public JsonArray Purchases => List("purchases");

    /// <summary>His saved game, part by part; empty while there is none.</summary>
    public JsonObject Save => (JsonObject)(Record["save"] ??= new JsonObject());

    /// <summary>This device plays for him from now on.</summary>
    public void Login(JsonNode? session, long nowMs)
    {
        Record["created_at_ms"] ??= nowMs;
        Record["current_session"] = session?.DeepClone();
    }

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
        foreach (var part in parts.Where(part => changed[part] != null))
            Save[part] = changed[part]!.DeepClone();
        Record["saved_at_ms"] = nowMs;
    }

    /// <summary>How far his save goes, for the choice between several.</summary>
    public JsonObject LastSave() => new()
    {
        ["hsu"] = Save["p"]?["p"]?["hsu"]?.DeepClone() ?? 0,
        ["g"] = Save["p"]?["inv"]?["g"]?.DeepClone() ?? 0,
        ["ms"] = Record["saved_at_ms"]?.DeepClone() ?? 0,
    };

    /// <summary>The shortest time in which he went through an area, or null.</summary>
    public long? BestRunMs(int area)
    {
        var areas = new[] { "w1", "w2" }.SelectMany(world => Save[world]?["d"]?["emp"] as JsonArray ?? []);
        var runs = areas.FirstOrDefault(entry => (int?)entry?["eid"] == area)?["br"] as JsonArray ?? [];
        return runs.Min(run => (long?)run?["ms"]);
    }

    JsonArray List(string name) => (JsonArray)(Record[name] ??= new JsonArray());
}
