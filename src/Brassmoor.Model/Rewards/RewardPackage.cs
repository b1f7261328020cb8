namespace Brassmoor.Model;

/// <summary>What the player receives at one time: rewards, and the words that go with them.</summary>
public sealed class RewardPackage(GameState game, params IEnumerable<Reward> rewards)
{
    /// <summary>Values of <see cref="worldId"/> that name no single world.</summary>
    public const int AnyWorld = -1, AnySagaWorld = 0;

    public readonly GameState Game = game;

    public readonly List<Reward> rewards = [.. rewards];

    // Words for the dialog. Where there are none, the rewards speak for themselves.
    public string? dialogTitle;
    public string? nameThingFound;
    public string? level;
    public string? description;
    public string? buttonText;

    public bool isUserMessage;
    public bool wasFree = true;
    public bool shouldAnimateGemFlyouts = true;

    /// <summary>The world in which it may be delivered, or one of the constants above.</summary>
    public int worldId = AnyWorld;

    public bool isClaimed;

    /// <summary>The gems in it; below 0 when it takes some away.</summary>
    public int NumGems => rewards.OfType<RewardGems>().Aggregate(0, (sum, reward) => Helpers.SafeAdd(sum, reward.gems));

    /// <summary>Gives all of it to the player, once. A reward that fails does not keep the others back.</summary>
    public void Claim()
    {
        if (isClaimed)
        {
            Game.Server.SendGenericMessage($"Attempting to claim a claimed RewardPackage. {string.Concat(rewards.Select(reward => reward.GetType().Name))}");
            return;
        }
        isClaimed = true;
        Game.Player.IsDirty = true;
        foreach (var reward in rewards)
            Claim(reward);
    }

    /// <summary>
    /// Queues it. The player gets it when nothing else goes on and its world is on the screen, even if that is after a restart.
    /// </summary>
    public void Deliver() => Game.TutorialManager.Activate(new ThingFoundOpener(this));

    /// <summary>Gives it at once and tells the audience, which shows it. Used for what was paid for.</summary>
    public void ClaimAndOpenThingFound()
    {
        if (!isClaimed)
            DeliverLater(rewards.FindAll(reward => !reward.IsWorldThere));
        if (!isClaimed)
            Claim();
        Game.Audience.ThingFound(this);
    }

    /// <summary>What is for a world that is not there comes when that is.</summary>
    void DeliverLater(List<Reward> early)
    {
        foreach (var reward in early)
        {
            rewards.Remove(reward);
            reward.CreateRewardPackage().Deliver();
        }
    }

    void Claim(Reward reward)
    {
        try
        {
            if (reward is RewardGems gems)
                gems.LimitToBalance();
            reward.Claim();
        }
        catch (Exception error)
        {
            Game.Server.SendGenericMessage($"Failed to claim {reward.GetType().Name}", error.ToString());
        }
    }
}
