namespace Brassmoor.Model;

/// <summary>Something for the inventory that is used in a stage.</summary>
public abstract class BoostReward(GameState game, BoostType boostType, int num) : Reward(game)
{
    public BoostType boostType = boostType;
    public int num = num;

    public override void Claim()
    {
        Game.Inventory.AddBoost(boostType, num);
        base.Claim();
    }

    public override int Cost => Game.BoostManager.BoostGemCost(boostType);

    // Gems spent on a boost count under the boost's own number, and its product bears its name.
    public override GemSinkType GemSinkType => (GemSinkType)boostType;
    public override StoreProductId? ProductId =>
        Enum.TryParse<StoreProductId>(boostType.ToString(), ignoreCase: true, out var product) ? product : null;

    public override string NameWithCount(bool withColor) => $"{GetName(withColor)} {CountString}";
    public override string CountString => Times(num);
    public override string ClaimLevelString => CountString;
    public override string ClaimableString => $"{GetName(true)} x{num}";

    protected override void Exchange(RewardValues values)
    {
        boostType = values.Choice("b", boostType);
        num = values.Number("n", num);
    }
}
