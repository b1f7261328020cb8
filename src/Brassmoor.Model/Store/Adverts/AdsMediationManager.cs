namespace Brassmoor.Model;

/// <summary>
/// Keeps one advert ready, so that nobody waits for it. Where the server has none it asks again, after a pause that doubles each
/// time up to a minute.
/// </summary>
public sealed class AdsMediationManager(GameState game) : ServerConnection(game)
{
    int lastId;

    /// <summary>The one that would be shown next.</summary>
    public Advert? Next;

    protected override IReadOnlyList<int> BackoffSeconds { get; } = [0, 1, 2, 4, 8, 16, 32, 64];

    protected override bool RequiresTrustableClock => false;

    /// <summary>The server must know the player first.</summary>
    protected override bool CanSendRequests => base.CanSendRequests && Game.Server.connection.step > ServerSequenceStep.AuthUser;

    /// <summary>Hands it over, to be shown once.</summary>
    public Advert? Take()
    {
        var advert = Next;
        (Next, lastId) = (null, advert?.id ?? lastId);
        return advert;
    }

    /// <summary>One was seen to its end.</summary>
    public void HandleReward(AdPlacement placement, string network)
    {
        Game.Analytics.IncrementAdsWatched(placement);
        Game.Player.IsDirty = true;
        Game.Audience.AdCompleted(placement, network);
    }

    internal override void Step()
    {
        if (Next == null && IsIdle)
            EnqueueRequest(new GetAdvertRequest(Game, lastId, advert => Next = advert));
        base.Step();
    }
}

/// <summary>Asks for the advert that follows another.</summary>
public sealed class GetAdvertRequest(GameState game, int lastId, Action<Advert> load)
    : GetRequest<Advert>(game, $"/adverts/next?after={lastId}&worlds={(game.WorldManager.World2.IsUnlocked ? 2 : 1)}", ServerJson.Default.Advert)
{
    protected override void Handle(Advert answer) => load(answer);
}
