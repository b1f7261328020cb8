using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The dialogs, one above the other.</summary>
public sealed class GUIScript : Node;
