using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The stage that is being played: its street, its shops and what lies around them.</summary>
public sealed class StageScript : Node;
