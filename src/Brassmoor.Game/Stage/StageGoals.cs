using Brassmoor.Engine;

namespace Brassmoor.Game;

/// <summary>What the stage asks for: each shop with the levels that it still needs.</summary>
public sealed partial class StageGoals : Node
{
    /// <summary>One for each shop of the stage.</summary>
    public IReadOnlyList<Node> ShopGoals { get; } = [];
}
