namespace Brassmoor.Model;

public sealed class UserFeatureWindowDataResponse
{
    public string? user_guid;
    public UserFeatureWindowDataDefinition? user_data;
}

/// <summary>What the server keeps of the player for one live event.</summary>
public sealed class UserFeatureWindowDataDefinition
{
    public UserEventWorldDataContainer? data;
    public UserFeatureWindowLeaderboardData lb_data = new();
    public UserFeatureWindowOfficialStats db_data = new();
}

/// <summary>Where he stands while the event runs.</summary>
public sealed class UserFeatureWindowLeaderboardData
{
    public int rank; // below 1: none
    public int num_users;
}

/// <summary>How it ended for him.</summary>
public sealed class UserFeatureWindowOfficialStats
{
    public int num_achievements;
    public int rank; // below 1: there are no results yet
}
