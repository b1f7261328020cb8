namespace Brassmoor.Model;

/// <summary>A reward that belongs to one world.</summary>
public abstract class WorldReward(GameState game, int worldId) : Reward(game)
{
    public int worldId = worldId;
}
