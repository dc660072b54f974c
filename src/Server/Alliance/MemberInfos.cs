using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Squad;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>Describes members to each other.</summary>
internal sealed class MemberInfos(Work work)
{
    private readonly Dictionary<Guid, List<Guid>> tables = [];

    /// <summary>The members, and those who want to be some: managers before clubs of the computer, the most experienced first.</summary>
    public List<AllianceMemberInfo> Of(AllianceData alliance)
    {
        var seen = work.Look<AllianceBook>(alliance.ID).Seen;
        var applicants = alliance.ToBeApproveMember.Select(Describe).OrderBy(member => Neighbours.Includes(work, member.ClubID))
            .ThenByDescending(static member => member.ManagerLevel);
        List<AllianceMemberInfo> members = [.. alliance.Member.Keys.Select(Describe), .. applicants];
        foreach (var member in members.Where(member => seen.GetValueOrDefault(member.ClubID) > member.LastLogin))
            member.LastLogin = seen[member.ClubID];
        return members;
    }

    public AllianceMemberInfo Describe(Guid id)
    {
        var (club, neighbour) = (work.Look<ClubData>(id), Neighbours.Find(work, id));
        var info = new AllianceMemberInfo
        {
            ClubID = id,
            ManagerName = club.ManagerName,
            ClubName = club.Name,
            ActiveEmblem = club.GetActiveEmblemData(),
            LeagueLevel = club.ClubLevel,
            ManagerLevel = club.ManagerLevel,
            Percent = work.Look<SquadData>(id).CAScore,
            LeaguePosition = FindPosition(club),
        };
        if (work.TryGet<AllianceTally>(id, out var tally))
            (info.TotalAllianceMatchPlayed, info.AllianceWinRate) = (tally.Played, tally.WinRate);
        if (neighbour is not null) Describe(neighbour, info);
        else if (work.ManagerOf(id) is { } manager) Describe(manager, info);
        return info;
    }

    private void Describe(Account.ManagerAccount manager, AllianceMemberInfo info)
    {
        (info.FBID, info.LastLogin) = (manager.User.VendorID, manager.SeenAt);
        if (!work.TryGet<CupTally>(info.ClubID, out var cups)) return;
        (info.TotalCupPlayed, info.CupWinRate) = (cups.Played, 100f * cups.Won / cups.Played);
    }

    private void Describe(Neighbour neighbour, AllianceMemberInfo info)
    {
        info.LastLogin = neighbour.GetLastVisit(work.Now);
        var club = work.Look<ClubData>(info.ClubID);
        var career = new Career(neighbour, work.Now);
        info.ManagerLevel = career.ManagerLevel;
        if (club.LeagueID == Guid.Empty) info.LeaguePosition = career.Place;
        (info.TotalCupPlayed, info.CupWinRate) = (career.CupsPlayed, career.CupsPlayed == 0 ? 0 : 100f * career.CupsWon / career.CupsPlayed);
    }

    /// <summary>0 while the league hasn't played yet.</summary>
    private int FindPosition(ClubData club)
    {
        if (club.LeagueID == Guid.Empty) return 0;
        if (!tables.TryGetValue(club.LeagueID, out var table))
        {
            var matches = new MatchDays(work).Settle(club.LeagueID);
            var hasBegun = matches.Exists(static match => match.Score is not null);
            tables[club.LeagueID] = table = hasBegun ? [.. Table.Make(work.Look<League>(club.LeagueID), matches).Select(static row => row.ClubID)] : [];
        }
        return table.IndexOf(club.ID) + 1;
    }
}
