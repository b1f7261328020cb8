namespace Brassmoor.Model;

/// <summary>An upgrade, goal or achievement as a zone file tells it.</summary>
public sealed class ClaimableDefinition
{
    public string id = ""; // never taken apart, only compared
    public bool isAchievement;
    public int unlockLevel; // the stage that unlocks it; 0: open from the start; negative: the endless stage
    public string? name; // empty: named after its goal
    public string? description;
    public double coinCost;
    public string? requirementType; // empty: bought with coins
    public int requirementShopId; // -1: all shops of the zone
    public int requirementValue;
    public string? multiRewardString; // live events only
    public int improvementShopId; // -1: all shops of the area
    public string? improvementType; // "speed", "coins", "speedcoins", "capacity" or "energy"
    public string? improvementMultiplier; // a decimal; energy: seconds, or -1 for ever
}
