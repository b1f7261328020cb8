namespace Brassmoor.Game;

/// <summary>The prologue on the map.</summary>
public sealed class TutorialWorldScript() : WorldScript(PrologueMap.Country, hasReplays: false);
