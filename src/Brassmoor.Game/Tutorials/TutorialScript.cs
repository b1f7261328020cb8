using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Plays what waits for the player: deliveries, lessons, scenes.</summary>
public sealed class TutorialScript : Node;
