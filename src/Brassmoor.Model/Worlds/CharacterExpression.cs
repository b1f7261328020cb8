namespace Brassmoor.Model;

/// <summary>One face of one person, with the bundle that holds its picture.</summary>
public sealed class CharacterExpression(string bundle, CharacterConfiguration configuration)
{
    public string Bundle => bundle;
    public string ImagePath => $"/characters/{configuration.artAsset}.png";

    /// <summary>Faces of the same person change in place.</summary>
    public string Character => configuration.character;

    /// <summary>He wears what the player bought for him.</summary>
    public bool HasAccessories => configuration.accessories == "Zuviv U";

    public string Name(GameState game) => configuration.name == "Vaza" ? SettingsConfig.RobotName(game) : Loc.S(configuration.name);
}
