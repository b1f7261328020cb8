using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>The way from any node to the running game.</summary>
public static class TownReach
{
    extension(Node node)
    {
        /// <summary>The running game. A node has it from Created on, not yet in its constructor.</summary>
        public GameScript Town => (GameScript)node.Screen!.Owner!;
    }
}
