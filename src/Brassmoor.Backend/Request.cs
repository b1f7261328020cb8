using System.Text;
using System.Text.Json.Nodes;

namespace Brassmoor.Backend;

/// <summary>What the game asks: a path such as "/user/GUID/login?x=1", and a body that may be packed.</summary>
public sealed record Request(string Method, string PathAndQuery, byte[] Body)
{
    public string Path => PathAndQuery.Split('?')[0];

    /// <summary>A number from the query, 0 when it is not there.</summary>
    public int Number(string name)
    {
        var pair = PathAndQuery.Split('?', '&').FirstOrDefault(part => part.StartsWith(name + "=", StringComparison.Ordinal));
        return int.TryParse(pair?[(name.Length + 1)..], out var number) ? number : 0;
    }

    /// <summary>The JSON object in the body; an empty one where there is none.</summary>
    public JsonObject Json() => Body.Length == 0 ? [] : Records.Parse(Body is [0x1f, 0x8b, ..] ? Records.Unpack(Body) : Body);
}

/// <summary>What the server answers.</summary>
public sealed record Response(int Status)
{
    public byte[] Body { get; init; } = [];

    public string ContentType { get; init; } = "application/json";

    /// <summary>The game only wants to know how long the body is: not a byte of it is sent.</summary>
    public bool IsHead { get; init; }

    /// <summary>It comes only after this time.</summary>
    public TimeSpan Late { get; init; }

    /// <summary>The connection breaks half-way.</summary>
    public bool IsCut { get; init; }

    public static readonly Response Done = new(204);
    public static readonly Response NotFound = new(404);

    /// <summary>The player has too little money.</summary>
    public static readonly Response TooDear = new(402);

    public static Response Json(JsonObject record) => new(200) { Body = Encoding.UTF8.GetBytes(record.ToJsonString()) };

    /// <summary>Bytes as they are: a picture, a bundle.</summary>
    public static Response File(byte[] file) => new(200) { Body = file, ContentType = "application/octet-stream" };
}
