namespace Brassmoor.Model;

public enum LeaderboardStatus { Uninitialized = 0, Loading = 1, Populated = 2, Unavailable = 3 }

/// <summary>The player's place among all who raced through an area, as the server tells it. A lower score is better.</summary>
public sealed partial class Leaderboard(Area area)
{
    /// <summary>The server may be slow to learn of a new best time; so often it is asked again.</summary>
    const int MaxSyncCalls = 5;

    const int ScorePerMs = 10000;

    public readonly Area area = area;
    public readonly int id = area.LeaderboardId;

    public LeaderboardStatus status = LeaderboardStatus.Loading;
    public int rank = -1;
    public int numUsers;

    /// <summary>Without a server out there the others are the people of Brassmoor: whoever shows ranks should say so.</summary>
    public bool IsFieldOfTown { get; private set; }

    /// <summary>Rank and field from before the latest best times, to show how far the player rose; cleared when it was shown.</summary>
    public (int rank, int numUsers)? snapshot;

    /// <summary>The server does not know the player's best time yet.</summary>
    public bool IsDirty => numSyncCallsSinceDirtied > 0;

    /// <summary>When it is to be asked for, in unscaled seconds; null while it is not.</summary>
    internal double? nextUpdateTime;

    long scoreWhenDirtied;
    int numSyncCallsSinceDirtied = 1;

    /// <summary>The player went through the area once more. A new best time takes a moment to reach the server.</summary>
    internal void HandleCompletion(bool isBestRun)
    {
        if (isBestRun)
            Dirty(2.5);
        else
            SyncIn(0);
    }

    void Dirty(double secondsUntilSync)
    {
        if (status == LeaderboardStatus.Populated)
            snapshot ??= (rank, numUsers);
        numSyncCallsSinceDirtied = 1;
        scoreWhenDirtied = area.BestTimeMs * ScorePerMs;
        area.Game.CampaignDataService.UploadSoon();
        SyncIn(secondsUntilSync);
    }

    /// <summary>Asks the server after some seconds, or earlier if that is planned already.</summary>
    public void SyncIn(double seconds)
    {
        var time = area.Game.ZvTime.UnscaledTime + seconds;
        nextUpdateTime = Math.Min(nextUpdateTime ?? time, time);
    }

    /// <summary>The server has told how things stand.</summary>
    public void HandleRankingsResponse(GetRankingsResponse answer)
    {
        if (answer.status == "failed")
            status = LeaderboardStatus.Unavailable;
        if (answer.status != "populated")
            return;
        (status, rank, numUsers, IsFieldOfTown) = (LeaderboardStatus.Populated, answer.rank, answer.num_users, answer.is_local);
        if (scoreWhenDirtied <= 0 || (rank >= 1 && answer.score <= scoreWhenDirtied))
            numSyncCallsSinceDirtied = 0;
        else if (++numSyncCallsSinceDirtied <= MaxSyncCalls)
            SyncIn(numSyncCallsSinceDirtied);
    }
}
