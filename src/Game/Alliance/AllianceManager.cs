using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

/// <summary>The manager's alliance as the server last told it. What is shown of it reads it here.</summary>
public sealed partial class AllianceManager : Singleton<AllianceManager>
{
    private AllianceData? allianceData;

    /// <summary>Null until it was loaded, and for a club without one.</summary>
    public AllianceData? AllianceData => allianceData?.ID == Club.AllianceID && Club.JoinedAlliance ? allianceData : null;

    /// <summary>The members, and clubs that want to be some.</summary>
    public List<AllianceMemberInfo> AllianceMemberInfos { get; private set; } = [];

    /// <summary>What the manager may still donate today, in thousands. Null: as much as he has.</summary>
    public int? DonationLimit { get; private set; }

    /// <summary>The manager can claim something for an assignment.</summary>
    public bool HasAssignmentReward { get; private set; }

    /// <summary>Sponsors have gathered something for him.</summary>
    public bool HasSponsorReward { get; private set; }

    /// <summary>What the donation tab offers when it is next looked at, in thousands.</summary>
    public int? DonationPreset { get; set; }

    /// <summary>Those that the server has refused, for other alliances have them.</summary>
    internal HashSet<string> TakenNames { get; } = new(StringComparer.OrdinalIgnoreCase);

    public AllianceRole Role => AllianceData?.GetRole(Club.ID) ?? AllianceRole.Undefined;

    public bool IsLeader => Role is AllianceRole.Captain or AllianceRole.ViceCaptain;

    /// <summary>What the manager's own club is to the alliance.</summary>
    public AllianceMemberData? Own => AllianceData?.GetMemberData(Club.ID);

    public static AllianceLevelConfig LevelOf(AllianceData alliance) => DataManager.Instance.AllianceLevelSettings[alliance.Level - 1];

    /// <summary>Null at the top.</summary>
    public static AllianceLevelConfig? NextLevelOf(AllianceData alliance) =>
        DataManager.Instance.AllianceLevelSettings.ElementAtOrDefault(alliance.Level);

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static NetworkController Server => NetworkController.Instance;

    public AllianceMemberInfo? GetmemberInfo(Guid club) => AllianceMemberInfos.Find(member => member.ClubID == club);

    /// <summary>Looks what others have changed. Whoever is in no alliance any more learns it.</summary>
    public void Refresh()
    {
        if (Club.JoinedAlliance) Load(failed: _ => CheckMembership());
        else CheckMembership();
    }

    internal void Take(AlliancePageReply reply)
    {
        Take(reply.Alliance, reply.AllianceMembersInfo);
        (PackRequests.Instance.Requests, DonationLimit) = (reply.ItemRequestList, reply.DonationLimit);
        TakeRewards(reply.HasAssignmentReward, reply.HasSponsorReward);
    }

    /// <summary>The menu tells of all alike, and of what the league has brought too.</summary>
    internal void TakeRewards(bool ofAssignments, bool ofSponsors)
    {
        (HasAssignmentReward, HasSponsorReward) = (ofAssignments, ofSponsors);
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with
        {
            IsRewardAvailable = ofAssignments || ofSponsors || Own?.HasLeagueReward == true,
        };
    }

    internal void Take(AllianceData alliance, List<AllianceMemberInfo> members)
    {
        var before = Role;
        (allianceData, AllianceMemberInfos) = (alliance, members);
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with
        {
            AllianceName = alliance.Name,
            ParticipatedAllianceLeague = alliance.JoinedAllianceLeague,
            TotalFavor = Own?.Favour ?? 0,
            IsCaptain = Role == AllianceRole.Captain,
            IsViceCaptain = Role == AllianceRole.ViceCaptain,
            Level = alliance.Level,
        };
        // Whoever has just been chosen is told.
        if (IsLeader && Role != before) UserManager.Instance.RefreshUpdateClubAllianceData();
    }

    /// <summary>The club has come to another alliance, or to none.</summary>
    private void Forget()
    {
        (allianceData, AllianceMemberInfos, PackRequests.Instance.Requests, LeagueStatus) = (null, [], [], null);
        AllianceLeagueManager.Instance.Forget();
        UserManager.Instance.AllianceCompactInfo = default;
        MatchDataManager.Instance.ForceCheckFixturesUpdate();
    }

    private void CheckMembership()
    {
        var before = (Club.AllianceID, Club.JoinedAlliance);
        UserManager.Instance.RefreshUpdateClubAllianceData(() =>
        {
            if (before == (Club.AllianceID, Club.JoinedAlliance)) return;
            Forget();
            UserManager.Instance.TellChange();
            // Once: a server that can't tell where the club belongs isn't asked for ever.
            if (Club.JoinedAlliance) Load(failed: static _ => { });
        });
    }

    private ServerCall<AlliancePageReply> Load(Action<string> failed) => Server.GetAlliance(Club.AllianceID, Club.ID).Otherwise(failed).Then(reply =>
    {
        Take(reply);
        PopulateAlliancePageByLeagueStatus();
    });
}
