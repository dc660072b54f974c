using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance;

/// <summary>What captains and vice captains decide. There is always one captain.</summary>
public sealed class LeaderActions : AllianceFeature
{
    public AlliancePageReply UpdateAlliance(Guid allianceID, string allianceName, bool @public, bool autoAccept, int autoAcceptLevel)
    {
        var alliance = EnterAsCaptain(allianceID);
        if (allianceName.Trim() != alliance.Name)
        {
            AllianceNames.Rename(Work, alliance, allianceName);
            Purse.Pay(Expense.Identity, new Goods { Tokens = Balance.AllianceRules.Settings[AllianceConfigKeys.tokenForChangeName] });
        }
        (alliance.IsPublic, alliance.AutoAccept, alliance.MinManagerLevelToJoin) = (@public, autoAccept, Math.Max(autoAcceptLevel, 0));
        TellChange();
        return Show(alliance);
    }

    public AlliancePageReply ChangeAllianceDescription(Guid allianceID, string recuitmentMessage)
    {
        var alliance = EnterAsLeader(allianceID);
        alliance.Description = AllianceNames.CheckMessage(Work, recuitmentMessage);
        TellChange();
        return Show(alliance);
    }

    public AlliancePageReply SetAllianceShowKeyToMember(Guid allianceID, bool show)
    {
        var alliance = EnterAsLeader(allianceID);
        alliance.showKeyToMember = show;
        TellChange();
        return Show(alliance);
    }

    /// <param name="level">To which the leader wants to raise it. While he was asked, another one may have done so.</param>
    public AlliancePageReply UpgradeAlliance(Guid allianceID, int? level = null)
    {
        var alliance = EnterAsLeader(allianceID);
        var house = HouseOf(alliance);
        AllianceRule.Refuse(level <= alliance.Level, "error_alliance_raised");
        AllianceRule.Refuse(house.NextLevel is null, "alliance_fully_upgrade");
        AllianceRule.Refuse(alliance.Fund < house.NextLevel!.FundRequired, "error_alliance_fund");
        house.Rise(ClubId);
        return Show(alliance);
    }

    /// <summary>Somebody else may have answered before, or the club thought better of it.</summary>
    public AlliancePageReply AcceptAllianceMember(Guid allianceID, Guid clubMemberID, bool accept)
    {
        var alliance = EnterAsLeader(allianceID);
        CheckSeason();
        AllianceRule.Refuse(!alliance.ToBeApproveMember.Contains(clubMemberID), "error_alliance_no_request");
        var house = HouseOf(alliance);
        AllianceRule.Refuse(accept && house.IsFull, AllianceError.AllianceFull, "error_alliance_full");
        if (accept) house.Admit(clubMemberID);
        else house.Decline(clubMemberID);
        return Show(alliance);
    }

    public AlliancePageReply KickAllianceMember(Guid allianceID, Guid clubMemberID)
    {
        var alliance = EnterAsLeader(allianceID);
        CheckSeason();
        var role = CheckMember(alliance, clubMemberID);
        // A vice captain parts with plain members only.
        AllianceRule.Refuse(role != AllianceRole.Memeber && !alliance.IsCaptain(ClubId), "error_alliance_captain_only");
        HouseOf(alliance).Remove(clubMemberID);
        return Show(alliance);
    }

    public AlliancePageReply PromoteViceCaptain(Guid allianceID, Guid clubMemberID)
    {
        var alliance = EnterAsCaptain(allianceID);
        var (house, role) = (HouseOf(alliance), CheckMember(alliance, clubMemberID));
        AllianceRule.Refuse(role == AllianceRole.ViceCaptain, "error_alliance_role_changed");
        AllianceRule.Refuse(house.HasViceCaptains, "error_alliance_vice_captains");
        house.Promote(clubMemberID);
        return Show(alliance);
    }

    public AlliancePageReply DemoteViceCaptain(Guid allianceID, Guid clubMemberID)
    {
        var alliance = EnterAsCaptain(allianceID);
        AllianceRule.Refuse(CheckMember(alliance, clubMemberID) != AllianceRole.ViceCaptain, "error_alliance_role_changed");
        HouseOf(alliance).Demote(clubMemberID);
        return Show(alliance);
    }

    public AlliancePageReply PromoteCaptain(Guid allianceID, Guid clubMemberID)
    {
        var alliance = EnterAsCaptain(allianceID);
        CheckMember(alliance, clubMemberID);
        HouseOf(alliance).MakeCaptain(clubMemberID);
        return Show(alliance);
    }

    /// <summary>
    /// Members who come find a captain who is there: see <see cref="Succession"/>. One who comes back before anybody has asked finds all as he
    /// left it.
    /// </summary>
    public AllianceDemotionReply CheckDemoteMember(Guid allianceID)
    {
        var alliance = Enter(allianceID);
        CheckSeason();
        var successor = new Succession(Work, alliance).FindSuccessor();
        if (successor is { } captain) HouseOf(alliance).ReplaceCaptain(captain);
        return new AllianceDemotionReply(AllianceError.Success, AllianceKickedMembers: [], AlliancePromoteMember: successor is { } club ? Name(club) : null,
            alliance.ShowTo(ClubId), new MemberInfos(Work).Of(alliance));
    }

    private static AllianceRole CheckMember(AllianceData alliance, Guid club)
    {
        var role = alliance.GetRole(club);
        AllianceRule.Refuse(role == AllianceRole.Undefined, "error_alliance_member_gone");
        AllianceRule.Refuse(role == AllianceRole.Captain, "error_alliance_role_changed");
        return role;
    }

    private AllianceShortMemberInfo Name(Guid club) =>
        new(Work.Look<ClubData>(club).ManagerName, Work.Look<ClubData>(club).Name);
}
