namespace Brassmoor.Model;

public abstract partial class World
{
    protected IReadOnlyDictionary<string, CharacterExpression> characters = null!;

    /// <summary>Its scenes.</summary>
    public WorldNarrationManager narrationManager { get; protected set; } = null!;

    /// <summary>A face by its key. People of the two campaign worlds travel everywhere.</summary>
    public CharacterExpression? GetCharacterExpression(string key)
    {
        var worlds = Game.WorldManager;
        var face = characters.GetValueOrDefault(key) ?? worlds.World1.characters.GetValueOrDefault(key) ?? worlds.World2.characters.GetValueOrDefault(key);
        if (face == null)
            Game.Server.SendGenericMessage($"Character {key} couldn't be found for world: {Id}");
        return face;
    }
}
