namespace Brassmoor.Model;

/// <summary>A level of a gadget, earned by playing or bought. The first earned one brings the gadget.</summary>
public sealed class RewardGadgetLevel(GameState game, GadgetType gadgetType = default, int level = 0, bool isPurchased = false) : Reward(game)
{
    public GadgetType gadgetType = gadgetType;
    public int level = level;
    public bool isPurchased = isPurchased;

    public override string SerializationString => "gl";

    public override float UnlockPriorityOffset => 0.5f - level / 100f;

    protected override void Exchange(RewardValues values)
    {
        gadgetType = (GadgetType)values.Number("g", (int)gadgetType);
        level = values.Number("l", level);
        isPurchased = values.Flag("p", isPurchased);
    }
}
