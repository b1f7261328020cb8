namespace Brassmoor.Model;

/// <summary>Zuviv U, who keeps the coins, and what he wears.</summary>
public sealed partial class ItemZudozBank(GameState game)
{
    public readonly GameState Game = game;

    /// <summary>What was bought for him.</summary>
    public readonly HashSet<CosmeticType> purchased = [];

    /// <summary>What he has taken off.</summary>
    public readonly HashSet<CosmeticType> takenOff = [];

    public static string CharacterName => Loc.S("Zuviv U");

    public static string Description => Loc.S("He loves <color=!coins>coins</color> and keeps yours safe for you.");

    /// <summary>He comes along as soon as any stage is beaten.</summary>
    public bool IsUnlocked => Game.Player.HighestBeatLevelId > 0;

    public static string GetName(bool richText) => RichText.ColorIf(Loc.S("Zuviv Uank"), richText, ZvColor.colorQualityLegendary);

    public bool IsWearing(CosmeticType cosmetic) => purchased.Contains(cosmetic) && !takenOff.Contains(cosmetic);

    /// <summary>Gives him something, which he puts on at once. False when he has it already.</summary>
    public bool Purchase(CosmeticType cosmetic) => purchased.Add(cosmetic);

    /// <summary>Takes something off, or puts it on again.</summary>
    public void ToggleWearing(CosmeticType cosmetic)
    {
        if (!takenOff.Remove(cosmetic))
            takenOff.Add(cosmetic);
    }
}
