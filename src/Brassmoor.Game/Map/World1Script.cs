namespace Brassmoor.Game;

/// <summary>The prologue on the map.</summary>
public sealed class TutorialWorldScript() : WorldScript(PrologueMap.Country);

public sealed class World1Script() : WorldScript(World1Map.Country);

public sealed class World2Script() : WorldScript(World2Map.Country);
