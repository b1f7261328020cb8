namespace Brassmoor.Model;

/// <summary>A reward of science. The campaign's worlds share their science, so any of them can deliver it.</summary>
public abstract class ScienceReward(GameState game, int worldId) : LabReward(game, worldId)
{
    public override bool IsUnlocked => World.lab is { IsUnlocked: true };

    /// <summary>
    /// Marks the lab as changed. A live event saves its science itself, and the player may be in another world.
    /// </summary>
    public override void Claim()
    {
        Lab.IsDirty = true;
        base.Claim();
    }

    public override RewardPackage CreateRewardPackage()
    {
        var package = base.CreateRewardPackage();
        if (Game.WorldManager.TryGetValue(worldId) is { IsCampaign: true })
            package.worldId = RewardPackage.AnySagaWorld;
        return package;
    }
}
