namespace Brassmoor.Model;

/// <summary>
/// The economy of one shop in one area: its level, the run under way, its robots. A tap starts a run; while robots have
/// energy, they start each next one. The area keeps the coins.
/// </summary>
public sealed partial class ShopState(Area area, WorldShopConfig config)
{
    public readonly Area area = area;
    public readonly WorldShopConfig config = config;

    /// <summary>The shop's numbers in the last zone that has it; they hold in the whole area.</summary>
    public ZoneShopProperties zoneShopProperties { get; private set; } = new();

    public int shopId => config.id;
    public World world => area.world;
    public GameState Game => area.world.Game;

    public bool HasBoostSlotAvailable => config.activeBoosts.Count < BoostManager.maxBoostSlots;

    public float ShopArtXPos => FirstSet(zoneShopProperties.shopArtXPos, config.shopConfiguration.shopArtXPos, 0);
    public float ShopArtYPos => FirstSet(zoneShopProperties.shopArtYPos, config.shopConfiguration.shopArtYPos, 22);
    public float ShopArtSize => FirstSet(zoneShopProperties.shopArtSize, config.shopConfiguration.shopArtSize, 748);

    /// <summary>Adds the numbers of one more zone that has the shop. Zones come in their order.</summary>
    public void ApplyZoneShopProperties(ZoneShopProperties properties)
    {
        zoneShopProperties = properties;
        upgradeCosts.AddRange(properties.upgradeCosts);
        startLevel = Math.Min(startLevel, properties.startLevel);
        endLevel = Math.Max(endLevel, properties.endLevel);
    }

    /// <summary>Puts the shop at the beginning of its area.</summary>
    internal void Reset()
    {
        Stop();
        RefreshLevel(startLevel);
    }

    /// <summary>Puts the shop at the beginning of a stage.</summary>
    internal void PrepareForStage(int stageId)
    {
        Stop();
        SetLevel(StartLevelForStageId(stageId));
    }

    void Stop() => LoadRun(-1, -1);

    static float FirstSet(float zone, float shop, float otherwise) =>
        zone != ShopConfiguration.Unset ? zone : shop != ShopConfiguration.Unset ? shop : otherwise;
}
