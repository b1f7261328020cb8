using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The map of a world, with a dot for each stage.</summary>
public sealed class WorldMapScript : Node;
