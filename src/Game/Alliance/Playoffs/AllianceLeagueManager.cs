using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The league that the manager's alliance plays this week, as the server last told it.</summary>
public sealed class AllianceLeagueManager : Singleton<AllianceLeagueManager>
{
    /// <summary>Empty before the draw, and for an alliance that doesn't take part.</summary>
    public Guid LeagueId { get; private set; }

    public IReadOnlyDictionary<Guid, AllianceInfoModel> AllianceLeagueInfo { get; private set; } = new Dictionary<Guid, AllianceInfoModel>();

    public AllianceLeagueTableData? AllianceLeagueTableData { get; private set; }

    /// <summary>Of the matches that the alliance plays next or now. Null once the round is over for it.</summary>
    public AllianceLeagueMatchPreviewData? Preview { get; private set; }

    /// <summary>Null before the draw, and for an alliance that isn't in it.</summary>
    internal Bracket? Bracket { get; private set; }

    /// <summary>Members now of the two alliances that meet in the own match; null while nobody knows.</summary>
    public IReadOnlySet<Guid>? Clubs { get; private set; }

    public AllianceLeagueStatusContainer Status { get; private set; } = new(new Dictionary<string, int>());

    public AllianceLeagueStatus Period => Status.GetCurrentPeriod;

    /// <summary>Null when it doesn't play in this round.</summary>
    public AllianceLeagueMatchDataModel? OwnMatch =>
        AllianceLeagueTableData?.TeamMatch.Find(static teams => teams.Pairing.Includes(OwnAlliance));

    public static Guid OwnAlliance => UserManager.Instance.ClubData!.AllianceID;

    /// <summary>How long a club's match lasts.</summary>
    public static TimeSpan MatchLength => TimeSpan.FromMinutes(DataManager.Instance.AllianceConfigHelper.GetMatchDurationInMinute());

    private static NetworkController Server => NetworkController.Instance;

    public string NameOf(Guid alliance) => AllianceLeagueInfo.GetValueOrDefault(alliance)?.Name ?? "";

    public AllianceTeamInfoModel? GetAllianceTeamInfo(Guid club) =>
        AllianceLeagueInfo.Values.Select(alliance => alliance.TeamInfo.GetValueOrDefault(club)).FirstOrDefault(static team => team is not null);

    /// <summary>When the alliance's matches begin, as far as it is known: those of this round, and of earlier ones that are over.</summary>
    public IEnumerable<DateTime> FindOwnTimes()
    {
        var clubs = AllianceLeagueInfo.GetValueOrDefault(OwnAlliance)?.TeamInfo;
        var ended = AllianceLeagueTableData?.CompletedMatch.Values
            .Where(match => clubs?.ContainsKey(match.HomeClubID) == true || clubs?.ContainsKey(match.AwayClubID) == true);
        return [.. OwnMatch?.Matches.Select(static match => match.Time) ?? [], .. ended?.Select(static match => match.TimeStamp) ?? []];
    }

    /// <summary>When a match next begins or ends, or the day. A moment later, for clocks differ.</summary>
    public static DateTime FindNextChange(IEnumerable<MatchModel> matches)
    {
        var now = DataManager.Instance.ServerTime;
        return matches.SelectMany(static match => new[] { match.Time, match.Time + MatchLength })
            .Append(now.Date.AddDays(1)).Select(static time => time.AddSeconds(2)).Where(time => time > now).Min();
    }

    /// <summary>Clubs may have left since the draw. Of an alliance that was dissolved there is nobody.</summary>
    internal static void FindClubs(AllianceTeamMatchModel pairing, Action<IReadOnlySet<Guid>> found)
    {
        var clubs = new HashSet<Guid>();
        Ask(pairing.AllianceA).Always(() => Ask(pairing.AllianceB).Always(() => found(clubs)));

        ServerCall<AllianceMembersReply> Ask(Guid alliance) =>
            Server.GetAllianceMembersInfo(alliance).Quietly().Then(reply => clubs.UnionWith(reply.AllianceMembersInfo.Select(static member => member.ClubID)));
    }

    /// <summary>Comes after each look at the alliance.</summary>
    internal void Load(AllianceLeagueStatusReply reply)
    {
        if (LeagueId != (reply.AllianceLeagueID ?? Guid.Empty)) Forget();
        (Status, LeagueId) = (reply.Status, reply.AllianceLeagueID ?? Guid.Empty);
        if (Period != AllianceLeagueStatus.DraftingSquadPeriod) DropEdits();
        if (LeagueId != Guid.Empty) Server.GetAllianceLeagueInfos(LeagueId).Quietly().Then(info =>
        {
            AllianceLeagueInfo = info.AllianceLeagueInfo;
            LoadTable();
            LoadSquad();
        });
    }

    /// <summary>The alliance, or its week, is another one now.</summary>
    internal void Forget()
    {
        (Status, LeagueId) = (new(new Dictionary<string, int>()), Guid.Empty);
        (AllianceLeagueInfo, AllianceLeagueTableData, Bracket, Preview, Clubs) = (new Dictionary<Guid, AllianceInfoModel>(), null, null, null, null);
        (UserManager.Instance.AllianceSquadData, UserManager.Instance.AllianceOriginalPlayerClub) = (new SquadData(), []);
    }

    /// <summary>The squad plays as it was last saved.</summary>
    private static void DropEdits()
    {
        var squad = UserManager.Instance.AllianceSquadManager;
        if (!squad.IsDataChanged) return;
        squad.ReverseChange();
        UIManager.inst!.Show(new MessagePopup(Localize("al_squad_late_title"), Localize("al_squad_late")));
    }

    /// <summary>
    /// A manager who is editing it goes on with the squad that he knows, and sees who was lent: what others have saved meanwhile joins his
    /// edits when he saves.
    /// </summary>
    private static void LoadSquad() => Server.GetAllianceSquadData(UserManager.Instance.ClubData!.ID).Quietly().Then(TakeSquad);

    internal static void TakeSquad(AllianceSquadReply reply)
    {
        UserManager.Instance.AllianceOriginalPlayerClub = reply.AllianceOriginalPlayerClub;
        UserManager.Instance.AllianceClubNames =
            AllianceManager.Instance.AllianceMemberInfos.ToDictionary(static member => member.ClubID, static member => member.ClubName);
        var squad = UserManager.Instance.AllianceSquadManager;
        if (!squad.IsDataChanged) RecallEdits(squad, reply.AllianceSquadData);
        if (squad.IsDataChanged) squad.TakeNewcomers(reply.AllianceSquadData);
        else squad.Take(reply.AllianceSquadData);
        UserManager.Instance.TellChange();
    }

    /// <summary>From before the game was started anew. Those of another week are about other players.</summary>
    private static void RecallEdits(SquadManager squad, SquadData today)
    {
        if (UnsavedSquad.Take(squad, today) is not { } kept || Instance.Period != AllianceLeagueStatus.DraftingSquadPeriod) return;
        if (kept.Known.Players.TrueForAll(player => today.IsInSquad(player.ID))) squad.Take(kept.Known, kept.Edited);
    }

    private void LoadTable() => Server.GetAllianceLeagueTable(LeagueId).Quietly().Then(reply =>
    {
        AllianceLeagueTableData = reply.AllianceLeagueTableData;
        Bracket = AllianceLeagueTableData.IsAllianceMatchAvailable() ? new Bracket(AllianceLeagueTableData, AllianceLeagueInfo) : null;
        if (OwnMatch is not { } own || own.Matches.TrueForAll(static match => match.MatchDone)) Preview = null;
        else
        {
            Server.GetAllianceLeagueMatchPreview(LeagueId, own.HomeAlliance, own.AwayAlliance).Quietly()
                .Then(next => Preview = next.AllianceLeagueMatchPreviewData);
            FindClubs(own.Pairing, clubs =>
            {
                Clubs = clubs;
                UserManager.Instance.TellChange();
            });
        }
    });
}
