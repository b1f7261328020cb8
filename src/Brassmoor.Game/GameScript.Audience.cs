using Brassmoor.Model;

namespace Brassmoor.Game;

/// <summary>Hears what happens in the game, and tells those whom it concerns in the order written here.</summary>
public sealed partial class GameScript : IAudience
{
    void IAudience.RunsCompleted(ShopState shop, long runs, double coins) => Stage.HandleRuns(shop, runs, coins);
}
