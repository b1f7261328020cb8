namespace Brassmoor.Model;

/// <summary>
/// The live events: which there are, which the player should see, and the care for the worlds in which he plays them. An event that
/// does not get ready, whatever the reason, keeps no other back.
/// </summary>
public sealed partial class EventsService(GameState game)
{
    /// <summary>So many events that are not over are shown.</summary>
    const int MaxNumUpcomingLiveEvents = 3;

    const double SecondsBetweenLists = 3600, SecondsBetweenLooks = 1;

    public readonly GameState Game = game;
    public readonly EventsServerConnection connection = new(game);

    readonly List<FeatureWindow> featureWindows = [];
    double lastListTime = double.NegativeInfinity, lastLookTime = double.NegativeInfinity;
    bool isListWanted = true, isAskingForList;
    HashSet<int>? listed;
    long lastListMs;

    /// <summary>All that the game knows of, shown or not.</summary>
    public IReadOnlyList<FeatureWindow> FeatureWindows => featureWindows;

    /// <summary>What the screens offer, by the time at which it begins. It is another list whenever it has changed.</summary>
    public IReadOnlyList<FeatureWindow> FeaturedDLCs { get; private set; } = [];

    public bool HasFetchedActiveFeatures => lastListMs > 0;

    /// <summary>There is something to show, or it is certain that there is nothing.</summary>
    public bool IsFinishedInitializing => HasFetchedActiveFeatures && (FeaturedDLCs.Count > 0 || featureWindows.TrueForAll(window => window.IsReady));

    public FeatureWindow? Find(int featureWindowId)
    {
        foreach (var window in featureWindows)
            if (window.Id == featureWindowId)
                return window;
        return null;
    }

    /// <summary>The event with this id; asks the server for it if need be.</summary>
    public FeatureWindow FetchFeatureWindow(int featureWindowId)
    {
        if (Find(featureWindowId) is { } known)
            return known;
        var window = Add(featureWindowId);
        connection.EnqueueRequest(new GetFeatureWindowRequest(Game, window));
        return window;
    }

    /// <summary>The world belongs to an event, and that is over: nobody comes there any more. One that nobody knows may still come.</summary>
    public bool IsWorldOver(int worldId) => WorldManager.FeatureWindowIdFromWorldId(worldId) is { } id
        && FetchFeatureWindow(id) is { HasEnded: true } or { HasClaimedRewards: true };

    /// <summary>The world belongs to an event to which the player may still come, and is not here yet.</summary>
    public bool IsWorldToCome(int worldId) => WorldManager.FeatureWindowIdFromWorldId(worldId) is { } id && Game.WorldManager.TryGetValue(worldId) == null
        && FetchFeatureWindow(id) is { HasEnded: false, HasClaimedRewards: false, IsGone: false };

    internal void FetchActiveFeatureWindows()
    {
        (isAskingForList, isListWanted) = (true, false);
        connection.EnqueueRequest(new GetActiveFeatureWindowsRequest(Game));
    }

    internal void HandleActiveList(FeatureWindowDefinition[] features)
    {
        (isAskingForList, lastListMs, lastListTime) = (false, Game.ZvTime.NowMs, Game.ZvTime.UnscaledTime);
        foreach (var feature in features)
            (Find(feature.id) ?? Add(feature.id)).SetDefinition(feature);
        LookSoon();
        listed = [.. features.Select(feature => feature.id)];
    }

    /// <summary>Something has come for which an event waited.</summary>
    internal void LookSoon() => lastLookTime = double.NegativeInfinity;

    /// <summary>Goes on with loading, and with the care for the worlds.</summary>
    internal void Step()
    {
        isListWanted |= Game.Outside.firstForegroundFrame;
        connection.Step();
        if (Game.CloudLoadService.IsCloudLoading)
            return;
        if (isListWanted && !isAskingForList && Game.Server.IsConnected)
            FetchActiveFeatureWindows();
        if (Game.ZvTime.IsClockTrustable && Game.ZvTime.SecondsSinceUnscaledTime(lastLookTime) >= SecondsBetweenLooks)
            LookAround();
        CareForWorlds();
    }

    /// <summary>The game may run for weeks: it asks again when it comes back, when an event has ended, and now and then.</summary>
    bool IsListOld => Game.ZvTime.SecondsSinceUnscaledTime(lastListTime) > SecondsBetweenLists
        || featureWindows.Exists(window => window.HasEnded && window.EndTimeMs > lastListMs);

    void LookAround()
    {
        lastLookTime = Game.ZvTime.UnscaledTime;
        isListWanted |= IsListOld;
        foreach (var window in featureWindows)
            window.Step();
        ForgetWhatIsOver();
        var featured = Featured().ToList();
        if (featured.SequenceEqual(FeaturedDLCs))
            return;
        FeaturedDLCs = featured;
        Game.StoreConfig.RefreshActiveOffers();
        RefreshTexts();
    }

    /// <summary>Who is still in an event that is over reads on.</summary>
    internal void RefreshTexts() => Loc.SetEventStrings([.. featureWindows.SelectMany(window => window.locLanguages)]);

    IEnumerable<FeatureWindow> Featured()
    {
        var numUpcoming = 0;
        foreach (var window in featureWindows.Where(window => window.ShouldShow).OrderBy(window => window.StartTimeMs))
        {
            yield return window;
            if (!window.HasEnded && ++numUpcoming == MaxNumUpcomingLiveEvents)
                yield break;
        }
    }

    FeatureWindow Add(int featureWindowId)
    {
        var window = new FeatureWindow(Game, featureWindowId);
        featureWindows.Add(window);
        return window;
    }
}
