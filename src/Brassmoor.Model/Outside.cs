namespace Brassmoor.Model;

/// <summary>What the rules may know of the screen. The game writes these fields before each step; the rules only read them.</summary>
public sealed class Outside
{
}
