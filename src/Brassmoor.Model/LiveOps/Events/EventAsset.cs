namespace Brassmoor.Model;

/// <summary>
/// A file of a live event. It is asked for until it has come and could be read, each time after a longer pause, for the server may
/// be down for a while. What it says that it does not have is not asked for again.
/// </summary>
/// <param name="isKept">It stays on this machine, so the next start need not ask.</param>
/// <param name="take">Reads it; throws when it makes no sense.</param>
sealed class EventAsset(GameState game, string path, bool isKept, int maxBytes, Action<byte[]> take)
{
    const int FailuresUntilOthersGoOn = 3, LongestPauseExponent = 6;

    int numFailures;
    double nextTryTime;
    bool isGone, hasComplained;

    public string Path => path;

    /// <summary>Where it is to be had: large files may lie in a store of their own.</summary>
    public string Address => $"{(isKept ? game.Surroundings.Settings.assetStore : "")}/{path}";

    /// <summary>The download under way, if there is one.</summary>
    public GetAssetRequest? Request { get; private set; }

    public bool IsHere { get; private set; }

    /// <summary>It is here, or nobody should wait for it.</summary>
    public bool IsSettled => IsHere || isGone || numFailures >= FailuresUntilOthersGoOn;

    /// <summary>Looks whether an earlier start has left it on this machine.</summary>
    public bool TryLoad() => IsHere || (isKept && game.Surroundings.Assets?.Load(path) is { } file && TryTake(file));

    public void Step()
    {
        if (IsHere || isGone || Request != null || game.ZvTime.UnscaledTime < nextTryTime || TryLoad())
            return;
        game.EventsService.connection.EnqueueRequest(Request = new(game, Address, maxBytes, this));
    }

    /// <summary>Asks for it now: the player waits.</summary>
    public void Download()
    {
        if (!TryLoad() && Request == null)
            game.EventsService.connection.SendImmediately(Request = new(game, Address, maxBytes, this));
    }

    /// <summary>It came: true when it is of use.</summary>
    public bool HandleFile(byte[] file)
    {
        if (!TryTake(file))
            return false;
        if (isKept && game.Surroundings.Assets is { } cache)
            game.Surroundings.Background(() => cache.TrySave(path, file));
        return true;
    }

    public void HandleMissing() => isGone = true;

    /// <summary>The server still tells of the event: perhaps it has the file by now.</summary>
    public void Revive() => isGone = false;

    public void HandleEnd(bool isSuccess)
    {
        Request = null;
        game.EventsService.LookSoon();
        if (isSuccess)
            return;
        nextTryTime = game.ZvTime.UnscaledTime + (1 << Math.Min(numFailures, LongestPauseExponent));
        numFailures++;
    }

    /// <summary>It turned out to be broken: it is fetched anew.</summary>
    public void Discard()
    {
        IsHere = false;
        HandleEnd(isSuccess: false);
        game.Surroundings.Assets?.Delete(path);
    }

    bool TryTake(byte[] file)
    {
        try
        {
            take(file);
            return IsHere = true;
        }
        catch (Exception error)
        {
            if (!hasComplained)
                game.Server.SendGenericMessage($"The file {path} of an event cannot be read", error.Message);
            hasComplained = true;
            game.Surroundings.Assets?.Delete(path);
            return false;
        }
    }
}
