using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Server.Alliance;

/// <summary>What alliances may know of each other.</summary>
public sealed class ComparisonActions : AllianceFeature
{
    /// <param name="myAllianceID">Empty for a club without one.</param>
    public AllianceComparisonReply GetAllinceCompareData(Guid myAllianceID, Guid opponentAllianceID)
    {
        var other = Alliances.Find(Work, opponentAllianceID);
        AllianceRule.Refuse(other is null, "error_alliance_gone");
        return new AllianceComparisonReply(Alliances.Find(Work, myAllianceID) is { } own ? Describe(own) : null, Describe(other!));
    }

    private AllianceCompareData Describe(AllianceData alliance)
    {
        var captain = Work.Look<ClubData>(alliance.Captain);
        return new AllianceCompareData
        {
            AllianceName = alliance.Name,
            AllianceAvatar = alliance.Avatar,
            AllianceLevel = alliance.Level,
            Channel = alliance.Channel,
            AllianceScore = alliance.GetAllianceScore(),
            AllianceCurrentMember = alliance.Member.Count,
            AllianceMaxMember = HouseOf(alliance).Level.Member,
            LeaderClubName = captain.Name,
            LeaderManagerName = captain.ManagerName,
            LeaderEmblem = captain.GetActiveEmblemData(),
            AllianceTrophys = alliance.AllianceTrophys,
        };
    }
}
