namespace Brassmoor.Model;

/// <summary>A promo that the player can buy now: for some hours, while he plays a stage, or until he ends the game.</summary>
public sealed partial class StoreItemConfigOffer(Promo promo, OfferType offerType, int worldId) : IStoreItemConfig
{
    public readonly GameState Game = promo.Game;
    public readonly Promo Promo = promo;
    public readonly OfferType OfferType = offerType;

    /// <summary>The world that its goods are for.</summary>
    public readonly int WorldId = worldId;

    public long StartTimeMs, ExpirationTimeMs;

    /// <summary>When the player last looked at it by itself; 0 = never.</summary>
    public long LastPopupTimeMs;

    /// <summary>The stage for which it was made; 0 = for none.</summary>
    public int StageId;

    List<Reward>? rewards;

    public bool IsIap => Promo is IapPromo;
    public bool IsGemSink => Promo is GemSinkPromo;

    /// <summary>Null while its world is not loaded.</summary>
    public World? World => Game.WorldManager.TryGetValue(WorldId);

    public List<Reward> Rewards => rewards ??= Promo.Contents.GenerateRewardsListForWorld(World ?? Game.WorldManager.World1);

    public decimal Multiplier => Promo.Multiplier;
    public int GemCost => IsGemSink ? Promo.Cost : 0;
    public CostType CostType => IsIap ? CostType.RealMoney : CostType.Gems;
    public string CostString => Promo.CostString;
    public string CrossedOutPriceString => Promo.CrossedOutCostString;
    public string ValueString => Promo.ValueString;
    public string Name => StageId > 0 ? Loc.S("%1 Bundle #%2", World?.WorldName, StageId) : Promo.GenerateTitle(WorldId);

    public string Amount => "";
    public string BannerText => "";
    public string UnavailableText => "";
    public bool IsUnlocked => true;

    /// <summary>The player can still use all of it.</summary>
    public bool ShouldBePurchasableInStore => Promo.Contents.AreAllRewardsAvailableToPlayer;

    /// <summary>By the older rules each world has its own. The live event in which it can be used goes on; elsewhere that is always so.</summary>
    public bool IsOkForWorldInFocus => World is { } world && (!world.IsEvent || world.IsJoinedToEvent)
        && (world.IsInFocus || !Game.OffersEngine.UsesOlderRules);

    /// <summary>The higher, the further in front it stands: starters, then what ends soonest, then what stays.</summary>
    public long PriorityPoints =>
        Promo.Contents.IsStarterPack ? long.MaxValue
        : Promo.Contents.IsLabStarter ? long.MaxValue - 1
        : IsTimed ? long.MaxValue - ExpirationTimeMs
        : 0;
}
