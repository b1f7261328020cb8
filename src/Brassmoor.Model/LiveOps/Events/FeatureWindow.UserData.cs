namespace Brassmoor.Model;

/// <summary>What the player has done in the event, as the server tells it, and where that puts him.</summary>
public sealed partial class FeatureWindow
{
    const int FieldThatCounts = 100;

    UserFeatureWindowDataDefinition? userData;

    /// <summary>What he did there before the program was killed, from his own save: it may not have come to the server.</summary>
    UserEventWorldDataContainer? unsent;

    bool isAskingForUserData, hasFinalResults;

    /// <summary>All that he did there. It is live: the world writes into it.</summary>
    public UserEventWorldDataContainer SaveData { get; private set; } = new() { fwd = { fw = id } };

    /// <summary>The server has answered. Before that nobody may begin a run: it would take the place of the one that exists.</summary>
    public bool HasUserData { get; private set; }

    /// <summary>So many must take part before a rank says anything.</summary>
    public int MIN_NUM_ENTRANTS => Game.Surroundings.Settings.IsLive ? FieldThatCounts : 1;

    /// <summary>Without a server out there the others are the people of Brassmoor: whoever shows ranks should say so.</summary>
    public bool IsFieldOfTown => definition is { is_local: true };

    /// <summary>The event is over, and the ranks are final.</summary>
    public bool HasOfficialResults => userData is { db_data.rank: > 0 } && definition is { num_entrants: > 0 };

    public int NumEntrants =>
        HasOfficialResults ? definition!.num_entrants
        : userData?.lb_data.num_users is { } users && users >= MIN_NUM_ENTRANTS ? users : 0;

    public bool HasRankData => NumEntrants > 0;

    /// <summary>His place; below 1 he has none.</summary>
    public int PlayerRank => !HasRankData ? 0 : userData!.db_data.rank > 0 ? userData.db_data.rank : userData.lb_data.rank;

    /// <summary>The share of the others that he has left behind; -1 where there are no ranks.</summary>
    public float PlayerRankPercentile => !HasRankData ? -1 : NumEntrants == 1 ? 1 : 1 - ((PlayerRank - 1) / (float)(NumEntrants - 1));

    /// <summary>"#17" or "Top 12%"; empty for who has not played.</summary>
    public string RankString =>
        userData?.data == null ? "" : PlayerRank < 1 ? Loc.S("None Set") : Leaderboard.GetRankString(PlayerRank, NumEntrants);

    /// <summary>0 is the simplest badge, 14 the finest; -1 is none.</summary>
    public int RankBadgeIndex => userData?.data == null ? -1 : Leaderboard.GetRankBadgeIndex(PlayerRank, NumEntrants);

    public int NumAchievementsInTuning => zoneConfiguration?.NumAchievements ?? 0;

    public int NumEarnedAchievements => HasOfficialResults ? userData!.db_data.num_achievements : SaveData.fwd.ach.Count;

    /// <summary>"3/12", or "12" before it begins.</summary>
    public string AchievementsString =>
        NumAchievementsInTuning < 1 ? ""
        : HasUserData && HasStarted ? $"{NumEarnedAchievements}/{NumAchievementsInTuning}" : $"{NumAchievementsInTuning}";

    /// <summary>Null when the server has nothing of him: then all that this machine knows still counts.</summary>
    internal void SetUserData(UserFeatureWindowDataDefinition? data)
    {
        isAskingForUserData = false;
        hasFinalResults = HasEnded;
        userData = data is { data.ca: > 0 } ? data : userData;
        if (unsent?.ls <= (userData?.data?.ls ?? 0))
            unsent = null;
        // A run that goes on here knows more than the server.
        if ((unsent ?? userData?.data) is { } record && World == null)
            SaveData = record;
        HasUserData = true;
        Game.EventsService.LookSoon();
    }

    /// <summary>A save has arrived, and the server told where that puts him.</summary>
    internal void UpdateRank(UserFeatureWindowDataDefinition data) => userData = data;

    /// <summary>Asks once at the start, and once more when the event is over and all that he did there has arrived.</summary>
    void StepUserData()
    {
        if (isAskingForUserData || !IsShowable || (HasUserData && (!HasEnded || hasFinalResults || World is { Saver.IsDone: false })))
            return;
        isAskingForUserData = true;
        if (HasUserData)
            Game.EventsService.connection.EnqueueRequest(new GetFeatureWindowRequest(Game, this));
        Game.EventsService.connection.EnqueueRequest(new GetUserFeatureWindowDataRequest(Game, this));
    }
}
