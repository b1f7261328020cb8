namespace Brassmoor.Campaign;

/// <summary>A mistake in the design: its place, what is wrong, and how to correct it.</summary>
public sealed class Fault(string place, string what, string remedy) : Exception($"{place}: {what} {remedy}");
