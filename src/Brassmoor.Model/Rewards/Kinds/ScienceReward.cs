namespace Brassmoor.Model;

/// <summary>Science. The campaign's worlds share theirs, so it may be delivered in any of them.</summary>
public abstract class ScienceReward(GameState game, int worldId) : LabReward(game, worldId)
{
    public override bool IsUnlocked => World.lab is { IsUnlocked: true };

    /// <summary>That of a live event lies in its own record, which must be saved although the player may be elsewhere.</summary>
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
