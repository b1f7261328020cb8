using System.Text.Json.Serialization.Metadata;

namespace Brassmoor.Model;

/// <summary>What the server answered.</summary>
public sealed record ServerAnswer(int Status, byte[] Body)
{
    /// <summary>How long the body is, also when only that was asked (HEAD); 0 when the server did not say.</summary>
    public long Length { get; init; } = Body.Length;

    /// <summary>The record in the answer, or null when there is none; a malformed one throws.</summary>
    public T? Read<T>(JsonTypeInfo<T> type) where T : class => Body.Length == 0 ? null : OutsideJson.Read(Body, type);
}
