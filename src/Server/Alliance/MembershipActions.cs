using System.Globalization;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.World;
using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Server.Alliance;

/// <summary>Finding an alliance, founding one, coming and going.</summary>
public sealed class MembershipActions : AllianceFeature
{
    /// <summary>All of it as texts, for so the game reads them.</summary>
    public ClubAllianceReply GetClubAllianceData()
    {
        // It brings the answer to a request up to date.
        Alliances.Find(Work, Club.AllianceID);
        var state = new Dictionary<string, string>
        {
            ["AllianceID"] = $"{Club.AllianceID}",
            ["JoinedAlliance"] = $"{Club.JoinedAlliance}",
            ["LastJoinedAlliance"] = Write(Club.LastJoinedAlliance),
            ["MemberSince"] = Write(Club.MemberSince),
        };
        if (!Work.TryGet<MembershipNews>(ClubId, out var news)) return new ClubAllianceReply(state);
        Work.Remove<MembershipNews>(ClubId);
        return new ClubAllianceReply(state, news.RemovedFrom, news.DeclinedBy, news.AcceptedBy, news.ReplacedBy)
        {
            NewRole = news.Role == Alliances.Of(Work, ClubId)?.GetRole(ClubId) ? news.Role : null, PaidOut = news.PaidOut,
        };
    }

    private static string Write(DateTime time) => time.ToString("dd/MM/yyyy HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>For members, and for clubs that wait to be some.</summary>
    public AlliancePageReply GetAlliance(Guid allianceID)
    {
        var alliance = Club.AllianceID == allianceID ? Alliances.Find(Work, allianceID) : null;
        AllianceRule.Refuse(alliance is null, AllianceError.UserIsNotInAlliance, "error_alliance_not_in");
        return Show(alliance!);
    }

    public ChannelsReply GetAvailableChannel()
    {
        var alliances = Alliances.All(Work).ToLookup(static alliance => alliance.Channel, static alliance => alliance.ID);
        return new ChannelsReply(
        [
            .. Balance.AllianceRules.Channels.Select(name => new ChannelData
            {
                Name = name, AllianceList = alliances[name].ToDictionary(static id => id, static _ => true),
            }),
        ]);
    }

    public AllianceListReply GetAllianceMember(string channelName) =>
        new([.. Alliances.All(Work).Where(alliance => alliance.IsPublic && alliance.Channel == channelName).Select(alliance => alliance.ShowTo(ClubId))]);

    public AllianceMembersReply GetAllianceMembersInfo(Guid allianceID)
    {
        var alliance = Alliances.Find(Work, allianceID);
        AllianceRule.Refuse(alliance is null, "error_alliance_gone");
        return new AllianceMembersReply([.. alliance!.Member.Keys.Select(new MemberInfos(Work).Describe)]);
    }

    public PendingRequestReply CheckPendingRequestJoinAlliance() => new(Club.IsPendingRequestJoinAlliance);

    /// <summary>The club is in at once, or its request waits for one of the leaders.</summary>
    public AllianceReply JoinAlliance(Guid allianceID)
    {
        CheckFree();
        var alliance = Alliances.Find(Work, allianceID);
        AllianceRule.Refuse(alliance is null, "error_alliance_gone");
        AllianceRule.Refuse(!alliance!.IsPublic, "error_alliance_private");
        var isIn = alliance.AutoAccept && Club.ManagerLevel >= alliance.MinManagerLevelToJoin;
        Join(alliance, isIn);
        return new AllianceReply(isIn ? AllianceError.Success : AllianceError.JoinAllianceWaitForApprove) { ClubData = Club };
    }

    /// <summary>The key takes the place of a request that still waits there.</summary>
    public AllianceReply JoinAllianceWithKey(string allianceKey)
    {
        var alliance = Work.FindName(NameKind.AllianceKey, allianceKey.Trim()) is { } id ? Alliances.Find(Work, id) : null;
        if (alliance?.ToBeApproveMember.Contains(ClubId) == true) HouseOf(alliance).DropApplication(ClubId);
        CheckFree();
        AllianceRule.Refuse(alliance is null, "error_alliance_key");
        Join(alliance!, isIn: true);
        return new AllianceReply(AllianceError.Success) { ClubData = Club };
    }

    public AllianceReply CancelJoinAlliance(Guid allianceID)
    {
        var alliance = Alliances.Find(Work, allianceID);
        AllianceRule.Refuse(Club.JoinedAlliance, AllianceError.AlreadyJoined, "error_alliance_accepted");
        AllianceRule.Refuse(alliance?.ToBeApproveMember.Contains(ClubId) != true, "error_alliance_no_request");
        HouseOf(alliance!).DropApplication(ClubId);
        return new AllianceReply(AllianceError.Success) { ClubData = Club };
    }

    public AlliancePageReply CreateAlliance(
        string channelName, string allianceName, string description, bool isPublic, bool autoAccept, int autoAcceptLevel)
    {
        CheckFree();
        var settings = Balance.AllianceRules.Settings;
        AllianceRule.Refuse(Club.ManagerLevel < settings[minManagerLevel], "error_alliance_level");
        AllianceRule.Refuse(!Balance.AllianceRules.Channels.Contains(channelName), "error_alliance_channel");
        AllianceRule.Refuse(Alliances.All(Work).Count(alliance => alliance.Channel == channelName) >= settings[alliancePerChannel],
            AllianceError.ChannelFull, "error_alliance_channel_full");

        var founded = new AllianceData
        {
            ID = Work.NewRandom().NextId(),
            Description = AllianceNames.CheckMessage(Work, description),
            Channel = channelName,
            Captain = ClubId,
            IsPublic = isPublic,
            AutoAccept = autoAccept,
            MinManagerLevelToJoin = Math.Max(autoAcceptLevel, 0),
        };
        AllianceNames.Rename(Work, founded, allianceName);
        Purse.Pay(Expense.Identity, new Goods { Tokens = settings[creatingFee] });
        AllianceNames.MakeKey(Work, founded, Random.Shared);
        Work.Add(founded.ID, founded);
        Work.Add(founded.ID, new AllianceBook { Founded = Now, LivedUntil = Now });
        Work.Tell(new AllianceFounded(ClubId, founded.ID, Now));
        HouseOf(founded).Admit(ClubId);
        return Show(founded) with { ClubData = Club };
    }

    public AllianceReply QuitAlliance(Guid allianceID)
    {
        var alliance = Enter(allianceID);
        CheckSeason();
        AllianceRule.Refuse(alliance.IsCaptain(ClubId), "error_alliance_captain_stays");
        HouseOf(alliance).Leave(ClubId);
        return new AllianceReply(AllianceError.Success) { ClubData = Club };
    }

    public AllianceReply DissolveAlliance(Guid allianceID)
    {
        var alliance = EnterAsCaptain(allianceID);
        CheckSeason();
        AllianceRule.Refuse(alliance.Member.Count > 1, "error_alliance_not_alone");
        AllianceRule.Refuse(Club.Competitives.ContainsKey(CompetitiveType.AllianceLeague) || alliance.JoinedAllianceLeague, "cant_dissolve_joinedleague");
        HouseOf(alliance).Dissolve();
        return new AllianceReply(AllianceError.Success) { ClubData = Club };
    }

    private void Join(AllianceData alliance, bool isIn)
    {
        var house = HouseOf(alliance);
        AllianceRule.Refuse(house.IsFull, AllianceError.AllianceFull, "error_alliance_full");
        AllianceRule.Refuse(!isIn && alliance.ToBeApproveMember.Count >= Balance.AllianceRules.MostApplicants, "error_alliance_requests_full");
        if (isIn) house.Admit(ClubId);
        else house.Apply(ClubId);
    }

    /// <summary>Refuses a club that is in an alliance, waits for one, or has just left one.</summary>
    private void CheckFree()
    {
        AllianceRule.Refuse(Club.JoinedAlliance, AllianceError.AlreadyJoined, "error_alliance_joined");
        AllianceRule.Refuse(Club.IsPendingRequestJoinAlliance, AllianceError.AlreadyJoined, "cant_join_al_case_have_join_request");
        AllianceRule.Refuse(Now < Club.LastJoinedAlliance + Balance.AllianceRules.PauseAfterLeaving, "cant_join_al_case_leave_penalty");
        CheckSeason();
    }
}
