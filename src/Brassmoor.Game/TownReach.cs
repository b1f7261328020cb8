using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>Gives every node access to the running game.</summary>
public static class TownReach
{
    extension(Node node)
    {
        /// <summary>The running game. Available from <c>Created</c> on, but not in a node's constructor.</summary>
        public GameScript Town => (GameScript)node.Screen!.Owner!;
    }
}
