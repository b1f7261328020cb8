using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>A report of something unexpected: a fixed English text, and what helps to understand it.</summary>
public sealed class GenericMessage(string message)
{
    public readonly string message = message;
    public readonly JsonObject details = [];
}
