using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>A delivery: rewards that the player gets when he has seen them. They are his in any case, shown or not.</summary>
public sealed class ThingFoundOpener(RewardPackage package) : FlowTask(package.Game, FlowTaskKind.ThingFoundOpener)
{
    public readonly RewardPackage package = package;

    public override float GetPriority() =>
        base.GetPriority() + (package.rewards.Count == 0 ? 0 : package.rewards.Max(reward => reward.UnlockPriorityOffset));

    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        if (!package.isClaimed) package.Claim();
    }

    public override void SaveIntoDictionary(JsonObject dictionary)
    {
        base.SaveIntoDictionary(dictionary);
        RewardPackageSerializer.SaveIntoDictionary(package, dictionary);
    }
}
