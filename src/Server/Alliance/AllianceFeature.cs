using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;
using Quendrix.Server.Actions;
using Quendrix.Server.Alliance.Assignments;
using Quendrix.Server.Fixtures;

namespace Quendrix.Server.Alliance;

/// <summary>Actions of members: who asks must be one, and may do what his role allows.</summary>
public abstract class AllianceFeature : Feature
{
    private protected Clubhouse HouseOf(AllianceData alliance) => new(Work, alliance);

    /// <summary>The manager's own alliance. Refuses when it isn't, or is no longer, the one that he means.</summary>
    private protected AllianceData Enter(Guid allianceID)
    {
        var alliance = Club.JoinedAlliance && Club.AllianceID == allianceID ? Alliances.Find(Work, allianceID) : null;
        AllianceRule.Refuse(alliance is null, AllianceError.UserIsNotInAlliance, "error_alliance_not_in");
        return alliance!;
    }

    private protected AllianceData EnterAsLeader(Guid allianceID)
    {
        var alliance = Enter(allianceID);
        AllianceRule.Refuse(alliance.GetRole(ClubId) == AllianceRole.Memeber, "error_alliance_leaders_only");
        return alliance;
    }

    private protected AllianceData EnterAsCaptain(Guid allianceID)
    {
        var alliance = Enter(allianceID);
        AllianceRule.Refuse(!alliance.IsCaptain(ClubId), "error_alliance_captain_only");
        return alliance;
    }

    /// <summary>Members stay who they are while the manager's next season is being drawn.</summary>
    private protected void CheckSeason() =>
        AllianceRule.Refuse(Seasons.GetStatus(Work, Account).CurrentStatus == LeagueStatus.LeagueStarting, "cannot_modify_club_message");

    private protected void TellChange() => Work.Tell(new AllianceChanged(ClubId, Club.AllianceID, Now));

    private protected AlliancePageReply Show(AllianceData alliance)
    {
        var house = HouseOf(alliance);
        // It may raise the fund, which the manager sees then.
        var hasAssignmentReward = Club.JoinedAlliance && new AssignmentBoard(Work, alliance).HasReward(ClubId);
        return new(AllianceError.Success, alliance.ShowTo(ClubId), new MemberInfos(Work).Of(alliance), house.Book.Requests)
        {
            DonationLimit = house.GetDonationLimit(ClubId),
            HasAssignmentReward = hasAssignmentReward,
            HasSponsorReward = house.HasSponsorReward(ClubId),
        };
    }
}
