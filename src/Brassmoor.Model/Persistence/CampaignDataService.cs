namespace Brassmoor.Model;

public sealed class CampaignDataService(GameState game)
{
    public readonly GameState Game = game;
}
