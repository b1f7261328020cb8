namespace Brassmoor.Model;

/// <summary>Makes rewards from the texts of content, server and store: a tag and its values, "sb:201:3", joined by '&amp;'.</summary>
public sealed partial class RewardManager
{
    public readonly GameState Game;

    readonly Dictionary<string, Func<Reward>> rewardsByType = [];

    public RewardManager(GameState game)
    {
        Game = game;
        Load(() => new RewardGems(game));
        Load(() => new RewardScience(game));
        Load(() => new RewardScienceTimeWarp(game));
        Load(() => new RewardShopBoost(game));
        Load(() => new RewardShopBoostPack(game));
        Load(() => new RewardTimeWarp(game));
        Load(() => new RewardCosmetic(game));
        Load(() => new RewardDidedaRunTime(game));
        Load(() => new RewardGadgetLevel(game));
        Load(() => new RewardLabEnergyMultiplier(game));
        Load(() => new RewardLabResearchLevels(game));
        Load(() => new RewardLabSciencePerTick(game));
        Load(() => new RewardLabTickSpeed(game));
        Load(() => new RewardVariableRewardHalfTime(game));
        Load(() => new RewardVariableRewardSecondSlot(game));
        Load(() => new RewardWorld2EnergyEnergyAddon(game));
        Load(() => new RewardWorld2EnergyShopAdapter(game));
    }

    /// <summary>A blank reward of the kind with this tag, or null.</summary>
    public Reward? CreateEmpty(string tag) => rewardsByType.TryGetValue(tag, out var create) ? create() : null;

    /// <summary>The reward that a text describes; null after a report when it describes none.</summary>
    /// <param name="rewardString">Such as "sc:5000" or "sc:5000:2".</param>
    /// <param name="defaultWorldId">The world meant by texts that name none; -1 when the caller knows none either.</param>
    public Reward? Create(string rewardString, int defaultWorldId)
    {
        var parts = rewardString.Split(':');
        if (CreateEmpty(parts[0]) is { } reward)
        {
            if (reward.SetUpFromStrings(parts, defaultWorldId))
                return reward;
            Game.Server.SendGenericMessage($"{reward.GetType().Name} - Error parsing from strings: {rewardString}");
            return null;
        }
        var legacy = CreateLegacy(parts[0], parts.Length > 1 && int.TryParse(parts[1], out var value) ? value : 0);
        if (legacy == null)
            Game.Server.SendGenericMessage($"Reward parse error: {rewardString}");
        return legacy;
    }

    public Reward? Create(RewardConfiguration configuration, int defaultWorldId) =>
        Create($"{configuration.key}:{configuration.amount}", defaultWorldId);

    /// <summary>The rewards of a text such as "g:25&amp;tw:301:1". What cannot be read is reported and left out.</summary>
    public List<Reward> CreateList(string multiRewardString, int defaultWorldId) =>
        CreateList(multiRewardString.Split('&'), defaultWorldId);

    public List<Reward> CreateList(IEnumerable<string> rewardStrings, int defaultWorldId) =>
        [.. rewardStrings.Select(text => Create(text, defaultWorldId)).OfType<Reward>()];

    public List<Reward> CreateList(IEnumerable<RewardConfiguration> configurations, int defaultWorldId) =>
        [.. configurations.Select(configuration => Create(configuration, defaultWorldId)).OfType<Reward>()];

    void Load(Func<Reward> create)
    {
        var blank = create();
        rewardsByType.Add(blank.SerializationString, create);
        if (blank.AlternateImportString is { } alternate)
            rewardsByType.Add(alternate, create);
    }
}
