using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>A delivery: rewards that the player gets when he has seen them. They are his in any case, shown or not.</summary>
public sealed class ThingFoundOpener(RewardPackage package) : FlowTask(package.Game, FlowTaskKind.ThingFoundOpener)
{
    public readonly RewardPackage package = package;

    readonly float offset = package.rewards.Select(reward => reward.UnlockPriorityOffset).DefaultIfEmpty().Max();

    public override float GetPriority() => base.GetPriority() + offset;

    /// <summary>It waits until the player is in the world that it belongs to.</summary>
    public override bool HasSomethingToDo() => package.worldId switch
    {
        RewardPackage.AnyWorld => true,
        RewardPackage.AnySagaWorld => Game.Outside.worldInFocus is not { IsEvent: true },
        _ => Game.Outside.worldInFocus?.Id == package.worldId,
    };

    /// <summary>
    /// After a live event nobody comes back to its world, so its rewards are given without a word. What the player got in
    /// another way meanwhile is not shown either.
    /// </summary>
    public override bool ShouldDeactivate() =>
        Game.WorldManager.TryGetValue(package.worldId) is { HasEnded: true } || package.rewards is [{ IsStillRelevant: false }];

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
