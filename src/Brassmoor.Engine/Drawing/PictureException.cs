namespace Brassmoor.Engine;

/// <summary>A picture could not be drawn; a placeholder stands where it should be.</summary>
public sealed class PictureException(string name, Exception reason) : Exception($"The picture {name} cannot be drawn", reason);
