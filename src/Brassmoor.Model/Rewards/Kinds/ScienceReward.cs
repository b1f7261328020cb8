namespace Brassmoor.Model;

/// <summary>Science. The campaign's worlds share theirs, so it may be delivered in any of them.</summary>
public abstract class ScienceReward(GameState game, int worldId) : LabReward(game, worldId)
{
    public override bool IsUnlocked => World.lab is { IsUnlocked: true };

    public override RewardPackage CreateRewardPackage()
    {
        var package = base.CreateRewardPackage();
        if (World.IsCampaign) package.worldId = RewardPackage.AnySagaWorld;
        return package;
    }
}
