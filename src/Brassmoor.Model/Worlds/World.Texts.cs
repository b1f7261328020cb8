namespace Brassmoor.Model;

public abstract partial class World
{
    public abstract string WorldName { get; }

    /// <summary>The player's rival in this world.</summary>
    public virtual string BossName => Loc.S("Mr. Vavudozod");
    public virtual string BossNameShort => Loc.S("Vavudozod");

    /// <summary>Who races the player in a zone's stages, unless they say otherwise.</summary>
    public virtual string EnemyOf(Zone zone) => "clock";

    /// <summary>How reports of visited screens call the world.</summary>
    public abstract string AnalyticsScreenClass { get; }

    /// <summary>The height of its map, in units of the canvas.</summary>
    public abstract float MapHeight { get; }

    public string GetShopUpgraderName(bool withColor) =>
        RichText.ColorIf(Loc.S("Research Lab"), withColor, ZvColor.colorQualityLegendary);

    public string GetShopUpgraderButtonText => Loc.S("Lab");
}
