namespace Brassmoor.Game;

public enum TapLocationType
{
    RunShop,
    LevelUpShop,

    Upgrades,

    /// <summary>In the list of upgrades: all that can be bought.</summary>
    BuyUpgrades,

    /// <summary>The way out of a list.</summary>
    CloseSheet,

    HighestStageUnlocked,
}

/// <summary>Something that an idle player could tap.</summary>
/// <param name="Shop">Its place in the stage, if it is about one.</param>
public readonly record struct TapLocation(TapLocationType Type, int Shop = 0)
{
    /// <summary>How long it waits for the player himself. The further he is, the more he is left alone.</summary>
    public float Delay(int highestUnlockedStage, bool isPrologue) => Type switch
    {
        TapLocationType.RunShop => isPrologue ? 4 * Engine.Beat.One : highestUnlockedStage switch { <= 3 => 6, 4 => 8, 5 => 10, 6 => 12, _ => 300 },
        TapLocationType.LevelUpShop => isPrologue ? 3 * Engine.Beat.One : highestUnlockedStage switch { < 3 => 8, < 5 => 10, < 7 => 15, _ => float.MaxValue },
        TapLocationType.Upgrades or TapLocationType.BuyUpgrades or TapLocationType.CloseSheet =>
            isPrologue ? Engine.Beat.Two : highestUnlockedStage switch { <= 6 => 6, <= 10 => 30, _ => 2500 },
        _ => isPrologue ? 4 * Engine.Beat.One : 30,
    };
}
