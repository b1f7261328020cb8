using Brassmoor.Model;

namespace Brassmoor.Tests;

public class GameStateTests
{
    [Fact]
    public void Two_games_stand_side_by_side()
    {
        var one = new GameState(new Surroundings { Seed = 1 });
        var two = new GameState(new Surroundings { Seed = 1 });
        Assert.NotSame(one.Inventory, two.Inventory);
        Assert.Equal(one.Rand.FiftyFifty, two.Rand.FiftyFifty);
    }
}
