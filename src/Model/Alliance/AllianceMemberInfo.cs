using Quendrix.Model.Club;

namespace Quendrix.Model.Alliance;

/// <summary>Who a member is, or a club that wants to be one.</summary>
public sealed class AllianceMemberInfo
{
    public Guid ClubID { get; set; }
    public string FBID { get; set; } = "";
    public string ManagerName { get; set; } = "";
    public string ClubName { get; set; } = "";
    public ClubEmblemData? ActiveEmblem { get; set; }
    public int LeagueLevel { get; set; }
    public int ManagerLevel { get; set; }

    /// <summary>How good its squad is.</summary>
    public float Percent { get; set; }

    /// <summary>Zero while it plays in no league.</summary>
    public int LeaguePosition { get; set; }
    public int TotalCupPlayed { get; set; }

    /// <summary>In percent, as <see cref="AllianceWinRate"/>.</summary>
    public float CupWinRate { get; set; }
    public int TotalAllianceMatchPlayed { get; set; }
    public float AllianceWinRate { get; set; }
    public DateTime LastLogin { get; set; }
}
