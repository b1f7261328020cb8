namespace Brassmoor.Campaign;

/// <summary>Something in the design that the game could not live with: where it stands, what is wrong, what helps.</summary>
public sealed class Fault(string place, string what, string remedy) : Exception($"{place}: {what} {remedy}");
