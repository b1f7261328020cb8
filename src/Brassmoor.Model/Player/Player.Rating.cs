namespace Brassmoor.Model;

/// <summary>The player is asked what he thinks of the game: not at once, not often, and not again for a version that he has rated.</summary>
public sealed partial class Player
{
    const int FirstZoneToAsk = 2, ZonesToNextAsk = 3;

    public bool ShouldBeAskedToRate =>
        Game.Surroundings.Settings.HasWebsite
        && Game.ZvConnection.Status != ZvConnectionState.Offline
        && lastClientVersionRated < GameState.clientVersion
        && HighestUnlockAnimatedLevelState is { zone.id: >= FirstZoneToAsk and var zone }
        && (lastStageAskedToRate < 0 || (Game.WorldManager.GetSagaLevelState(lastStageAskedToRate)?.zone.id ?? 0) + ZonesToNextAsk <= zone);

    /// <summary>He sees the question, whatever he answers.</summary>
    public void HandleAskedToRate()
    {
        lastStageAskedToRate = HighestUnlockedStageId;
        IsDirty = true;
    }

    /// <summary>He is on his way to the page on which he can rate the game.</summary>
    public void HandleRated()
    {
        lastClientVersionRated = GameState.clientVersion;
        IsDirty = true;
    }
}
