namespace Brassmoor.Model;

/// <summary>A saved game of the first versions: three dictionaries, of the player and of his two worlds.</summary>
internal static class OldSave
{
    /// <summary>
    /// The same game in today's records. A world that cannot be read, or is null, is left out, so that it begins anew; it is named among
    /// <paramref name="lost"/>. Throws when the player himself cannot be read.
    /// </summary>
    public static PlayerFullDataContainer Convert(
        Surroundings surroundings, GameDictionary player, GameDictionary? world1, GameDictionary? world2, ICollection<StorageTrouble> lost)
    {
        var game = new GameState(surroundings); // nobody plays it: it knows the levels of the shops, and what rewards there are
        var oldPlayer = new PlayerDictUpgrader(game, player);
        var data = new PlayerFullDataContainer { p = oldPlayer.ToContainer() };
        if (!game.TryOn([data.p]))
            throw new FormatException("The old player cannot be loaded.");
        data.w1 = TryConvert(world1, game.WorldManager.World1, world => world.ToWorld1Container(), StorageTrouble.OldWorld1Lost);
        data.w2 = TryConvert(world2, game.WorldManager.World2, world => world.ToWorld2Container(), StorageTrouble.OldWorld2Lost);
        return data;

        T? TryConvert<T>(GameDictionary? dict, SagaWorld world, Func<WorldDictUpgrader, T> convert, StorageTrouble otherwise) where T : class
        {
            try
            {
                return convert(new(oldPlayer, dict ?? throw new FormatException($"No copy of world {world.Id} can be read."), world));
            }
            catch (Exception e)
            {
                Logger.Report("A world of an old save cannot be read", e.ToString());
                lost.Add(otherwise);
                return null;
            }
        }
    }
}
