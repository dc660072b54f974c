using Quendrix.Model.Club;

namespace Quendrix.Model.Social;

/// <summary>One row of a list of friends, trainees or mentors.</summary>
public sealed class FriendDetail
{
    /// <summary>The friend's club.</summary>
    public Guid ID { get; set; }
    public string FBID { get; set; } = "";
    public string ClubName { get; set; } = "";
    public ClubEmblemData? ClubEmblem { get; set; }
    public int ManagerLevel { get; set; }
    public int LeagueLevel { get; set; }
    public string ManagerName { get; set; } = "";
    public bool AllianceMate { get; set; }
    public DateTime LastLoginDate { get; set; }
}
