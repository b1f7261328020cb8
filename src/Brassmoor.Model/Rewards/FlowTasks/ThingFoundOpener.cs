using System.Text.Json.Nodes;

namespace Brassmoor.Model;

/// <summary>A delivery: rewards that the player gets when he has seen them. They are his in any case, shown or not.</summary>
public sealed class ThingFoundOpener(RewardPackage package) : FlowTask(package.Game, FlowTaskKind.ThingFoundOpener)
{
    public readonly RewardPackage package = package;

    readonly float offset = package.rewards.Select(reward => reward.UnlockPriorityOffset).DefaultIfEmpty().Max();

    public override float GetPriority() => base.GetPriority() + offset;

    /// <summary>It waits until the player is in the world that it belongs to.</summary>
    public override bool HasSomethingToDo() => AreWorldsThere && package.worldId switch
    {
        RewardPackage.AnyWorld => true,
        RewardPackage.AnySagaWorld => Game.Outside.worldInFocus is not { IsEvent: true },
        _ => Game.Outside.worldInFocus?.Id == package.worldId,
    };

    /// <summary>After a live event nobody comes back to its world, so its rewards are given without a word.</summary>
    public override bool ShouldDeactivate() => IsPointless || Game.EventsService.IsWorldOver(package.worldId);

    bool AreWorldsThere => package.rewards.TrueForAll(reward => reward.IsWorldThere);

    /// <summary>Meanwhile the player got it in another way.</summary>
    bool IsPointless => !package.isClaimed && AreWorldsThere && package.rewards is [{ IsStillRelevant: false }];

    public override void DeactivateTutorial()
    {
        base.DeactivateTutorial();
        if (!package.isClaimed && !IsPointless)
            package.Claim();
    }

    public override void SaveIntoDictionary(JsonObject dictionary)
    {
        base.SaveIntoDictionary(dictionary);
        RewardPackageSerializer.SaveIntoDictionary(package, dictionary);
    }
}
