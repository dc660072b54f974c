using Quendrix.Model.Club;

namespace Quendrix.Model.Cup;

/// <summary>A club's row in a ranking by cup matches.</summary>
public class CupLeaderboardData
{
    public Guid ClubID { get; set; }
    public ClubEmblemData? ClubEmblem { get; set; }
    public string ClubName { get; set; } = "";
    public string ManagerName { get; set; } = "";
    public bool IsPlayerFriend { get; set; }
    public bool IsPlayerAlliance { get; set; }
    public long CurrentScore { get; set; }

    /// <summary>From 1. Of long rankings only the best come, and those whom the manager knows.</summary>
    public int CurrentPlace { get; set; }
}
