namespace Brassmoor.Model;

/// <summary>What is in a bundle, looked through once: of which kinds it is, what that is worth, and whom it suits.</summary>
public sealed partial class PromoContents
{
    public readonly GameState Game;
    public readonly bool IsStarterPack;

    /// <summary>What it holds of each kind, in gems. Kinds that it lacks are missing.</summary>
    readonly Dictionary<PromoRequestType, long> gemValues = [];

    /// <summary>What is bought once and stays: levels of gadgets, things to wear, adapters.</summary>
    readonly List<Reward> lasting = [];

    readonly (BoostType Type, int Count)[] boosts;
    readonly int sciHrs, eSciHrs;

    public PromoContents(GameState game, PromoContentsDefinition definition, bool isStarterPack)
    {
        (Game, IsStarterPack) = (game, isStarterPack);
        (NumGems, sciHrs, eSciHrs) = (Math.Max(0, definition.gems), Math.Max(0, definition.sciHrs), Math.Max(0, definition.eSciHrs));
        IsLabStarter = definition.labStarter > 0;
        boosts = [.. Boosts(definition).Where(boost => boost.Count > 0)];
        AddLasting(definition);
        foreach (var (type, count) in boosts)
            AddBoosts(type, count);
        AddScience();
    }

    public int NumGems { get; }

    /// <summary>A lab that never tires, for one world.</summary>
    public bool IsLabStarter { get; }

    /// <summary>It is clear what the bundle is about. With two subjects it is not.</summary>
    public bool IsValid { get; private set; } = true;

    public PromoPrimaryType PrimaryRewardType { get; private set; }

    /// <summary>None also when it is mixed.</summary>
    public PromoSecondaryType SecondaryRewardType { get; private set; }

    public long TotalGemValue => NumGems + gemValues.Values.Sum();
    public bool IsAllGems => gemValues.Count == 0;

    /// <summary>What it holds of a kind, in gems.</summary>
    public long GemValue(PromoRequestType kind) => kind == PromoRequestType.GadgetUpgrades
        ? GemValue(PromoRequestType.RimsUpgrades) + GemValue(PromoRequestType.SpeakerUpgrades) + GemValue(PromoRequestType.World2EnergyAdapters)
        : gemValues.GetValueOrDefault(kind);

    public bool Contains(PromoRequestType kind) => kind == PromoRequestType.LabStarter ? IsLabStarter : GemValue(kind) > 0;

    public bool ContainsScience => Contains(PromoRequestType.SagaScience) || Contains(PromoRequestType.EventScience);

    public bool ContainsBoosts =>
        Contains(PromoRequestType.CoinBoosts) || Contains(PromoRequestType.SpeedBoosts) || Contains(PromoRequestType.EnergyBoosts);

    /// <summary>It is worth the same in every world.</summary>
    public bool IsWorldAgnostic => !ContainsScience && !Contains(PromoRequestType.GadgetUpgrades) && !IsLabStarter;

    /// <summary>All of it can be used in this world.</summary>
    public bool IsCoolFor(World world) => world switch
    {
        { IsEvent: true } => !HasGadgetsOfWorld1 && !Contains(PromoRequestType.World2EnergyAdapters) && !Contains(PromoRequestType.SagaScience),
        World1 => !Contains(PromoRequestType.World2EnergyAdapters) && !Contains(PromoRequestType.EventScience),
        World2 => !HasGadgetsOfWorld1 && !Contains(PromoRequestType.EventScience),
        _ => throw new NotSupportedException($"No offers are made for world {world.Id}"),
    };

    bool HasGadgetsOfWorld1 => Contains(PromoRequestType.RimsUpgrades) || Contains(PromoRequestType.SpeakerUpgrades);

    /// <summary>Science is the subject only when it outweighs the gems well.</summary>
    void AddScience()
    {
        var isSubject = ((long)sciHrs + eSciHrs) * GemCosts.OneHourOfScience > 2L * NumGems;
        if (sciHrs > 0)
        {
            gemValues[PromoRequestType.SagaScience] = (long)sciHrs * GemCosts.OneHourOfScience;
            if (isSubject)
                Classify(PromoPrimaryType.Science, PromoSecondaryType.SagaScience);
            else if (PrimaryRewardType == PromoPrimaryType.None)
                PrimaryRewardType = PromoPrimaryType.Combo;
        }
        if (eSciHrs > 0)
        {
            gemValues[PromoRequestType.EventScience] = (long)eSciHrs * GemCosts.OneHourOfScience;
            if (isSubject)
                Classify(PromoPrimaryType.Science, PromoSecondaryType.EventScience);
            else
                IsValid = false;
        }
    }

    void Classify(PromoPrimaryType primary, PromoSecondaryType secondary)
    {
        if (PrimaryRewardType == PromoPrimaryType.None)
            PrimaryRewardType = primary;
        IsValid &= PrimaryRewardType == primary;
        SecondaryRewardType = SecondaryRewardType is PromoSecondaryType.None || SecondaryRewardType == secondary ? secondary : PromoSecondaryType.None;
    }
}
