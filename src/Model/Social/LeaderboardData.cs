using Quendrix.Model.Club;

namespace Quendrix.Model.Social;

/// <summary>A club in the ranking by fame.</summary>
public sealed class LeaderboardData
{
    /// <summary>Of the manager who asks; nobody learns the ids of others.</summary>
    public Guid UserID { get; set; }
    public Guid ClubID { get; set; }
    public long ClubFame { get; set; }
    public string TeamName { get; set; } = "";
    public string ManagerName { get; set; } = "";
    public int LeagueLevel { get; set; }

    /// <summary>0 unchanged, 1 down, 2 up: another order than that of the other rankings.</summary>
    public int RankingState { get; set; }
    public int CurrentStanding { get; set; }

    /// <summary>At the beginning of the week; 0 for none.</summary>
    public int LastTimeStanding { get; set; }
    public ClubEmblemData? Emblem { get; set; }
    public bool IsBot { get; set; }
}
