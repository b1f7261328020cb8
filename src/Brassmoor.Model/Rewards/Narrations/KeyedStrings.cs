namespace Brassmoor.Model;

/// <summary>The names for which the lines of the story leave a place.</summary>
public static class KeyedStrings
{
    /// <summary>What a line says now, its places filled; null for somebody who only looks on.</summary>
    public static string? Say(this CharacterTextStep step, GameState game)
    {
        if (step.text == null)
            return null;
        var names = (step.keyedStrings ?? []).Select(key => (LocArg)S(game, key)).ToArray();
        return Loc.S(step.text, names);
    }

    /// <summary>The text that a name stands for at this moment.</summary>
    public static string S(GameState game, string key)
    {
        if (TryGet(game, key) is { } text)
            return text;
        game.Server.SendGenericMessage("KeyedString not present", key);
        return "";
    }

    static string? TryGet(GameState game, string key)
    {
        var (world1, world2) = (game.WorldManager.World1, game.WorldManager.World2);
        return key switch
        {
            "NarratorName" => SettingsConfig.NarratorName,
            "RobotName" => SettingsConfig.RobotName(game),
            "World1WorldName" => world1.WorldName,
            "World2WorldName" => world2.WorldName,
            "World1BossName" => world1.BossName,
            "World2BossName" => world2.BossName,
            "World1BossNameShort" => world1.BossNameShort,
            "World2BossNameShort" => world2.BossNameShort,
            "YearPlus1000" => $"{game.ZvTime.LocalNow.Year + 1000}",
            "Dideda1Name" => world1.AreaManager.Get(1)?.Name,
            "Dideda2Name" => world1.AreaManager.Get(2)?.Name,
            "Dideda101Name" => world2.AreaManager.Get(101)?.Name,
            "Dideda102Name" => world2.AreaManager.Get(102)?.Name,
            "Dideda103Name" => world2.AreaManager.Get(103)?.Name,
            "Dideda106Name" => world2.AreaManager.Get(106)?.Name,
            "ZudozCharacterName" => ItemZudozBank.CharacterName,
            "World2EnergyNameNoRichText" => game.ItemWorld2Energy.GetName(false),
            "World2EnergyNameShort" => ItemWorld2Energy.GetNameShort(),
            "Shop111Name" => world2.shopManager.GetConfig(111).Name,
            "ZoneInFocusName" => game.Outside.levelInFocus?.zone.Name ?? game.Outside.areaInFocus?.Name,
            "LabInFocusName" => game.Outside.worldInFocus?.GetShopUpgraderName(false),
            _ => null,
        };
    }
}
