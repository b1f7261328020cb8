namespace Brassmoor.Model;

/// <summary>
/// A shop's values in one zone. -1 means not set; for <see cref="energyPercentPerTap"/> that is 1,
/// for positions and sizes <see cref="ShopConfiguration.Unset"/>.
/// </summary>
public sealed class ZoneShopProperties
{
    public int shopId;
    public int runTimeMs;
    public double runCoins; // at level 1
    public int startLevel;
    public int endLevel;
    public int startEnergySec;
    public int energySecPerTap = -1;
    public float energyPercentPerTap = 1;
    public double levelUpMultiplier = -1;
    public int levelUpsForMultiplier = -1;
    public float shopXPos = ShopConfiguration.Unset; // where the stage screen places the shop
    public float shopYPos = ShopConfiguration.Unset;
    public float shopArtXPos = ShopConfiguration.Unset;
    public float shopArtYPos = ShopConfiguration.Unset;
    public float shopArtSize = ShopConfiguration.Unset;
    public double[] upgradeCosts = []; // one for each level-up from startLevel to endLevel

    /// <summary>A run pays this many times more after every <see cref="LevelUpsForMultiplier"/> levels.</summary>
    public double LevelUpMultiplier => levelUpMultiplier == -1 ? 2 : Math.Max(levelUpMultiplier, 1);

    public int LevelUpsForMultiplier => levelUpsForMultiplier == -1 ? 10 : Math.Clamp(levelUpsForMultiplier, 1, 10);
}
