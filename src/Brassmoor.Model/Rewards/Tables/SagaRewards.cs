namespace Brassmoor.Model;

/// <summary>What a world of the campaign pays for its stages and claimables.</summary>
public abstract class SagaRewards(GameState game, int worldId)
{
    protected readonly GameState Game = game;

    /// <summary>What the player gets for beating a stage.</summary>
    public abstract List<Reward> ForStage(int stageId);

    /// <summary>What upgrades, goals and achievements give beside their improvements, by their ids.</summary>
    public abstract Dictionary<string, Reward> ForClaimables();

    /// <summary>The picture on the map for what begins after a stage without being a reward; empty when there is none.</summary>
    public virtual string PictureForStage(int stageId) => "";

    protected Reward Gems(int count) => new RewardGems(Game, count);
    protected Reward Science(long amount) => new RewardScience(Game, amount, worldId);
    protected Reward TimeWarp(BoostType boostType) => new RewardTimeWarp(Game, boostType, 1);
    protected Reward BoostPack(BoostPackType boostPackType) => new RewardShopBoostPack(Game, boostPackType);
    protected Reward Gadget(GadgetType gadgetType, int level = 1) => new RewardGadgetLevel(Game, gadgetType, level);
    protected Reward LabTrack(int trackIndex) => new RewardLabResearchLevels(Game, worldId, trackIndex);
    protected Reward LabSciencePerTick(long sciencePerTick) => new RewardLabSciencePerTick(Game, sciencePerTick, worldId);
    protected Reward LabEnergy(decimal multiplier) => new RewardLabEnergyMultiplier(Game, multiplier, worldId);
    protected Reward Adapter(int shopId) => new RewardWorld2EnergyShopAdapter(Game, shopId);
    protected Reward EnergyTank(int minutes) => new RewardWorld2EnergyEnergyAddon(Game, minutes);
}
