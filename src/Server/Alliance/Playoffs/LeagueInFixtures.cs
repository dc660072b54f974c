using Quendrix.Model.Account;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>The club's matches for its alliance stand on its schedule too.</summary>
internal sealed class LeagueInFixtures : ICompletesReplies
{
    public int Order => 30;

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager) => reply switch
    {
        FixtureReply fixtures when FindLeague(work, manager) is { } league => fixtures with
        {
            MyFixture = [.. fixtures.MyFixture, .. Describe(work, manager.ClubId, league)],
            AllianceLeagueID = league.ID,
            AllianceLeagueStatusCurrentPeriod = LeagueWeek.Of(work.Now).GetPeriod(work.Now),
        },
        FixtureReply fixtures => fixtures with { MyFixture = [.. fixtures.MyFixture, .. FindBegunBeforeLeaving(work, manager.ClubId)] },
        MatchDataReply { Success: true } results => results with
        {
            MatchDataList = [.. results.MatchDataList ?? [], .. FindMatches(work, manager).Where(static match => match.MatchDone)],
        },
        AllianceFixtureReply fixtures when FindLeague(work, manager) is { } league => fixtures with
        {
            MyAllianceLeagueFixture = [.. Describe(work, manager.ClubId, league)],
            AllianceLeagueStatusCurrentPeriod = LeagueWeek.Of(work.Now).GetPeriod(work.Now),
        },
        _ => reply,
    };

    private static AllianceLeague? FindLeague(Work work, ManagerAccount manager) =>
        work.Look<ClubData>(manager.ClubId).Competitives.TryGetValue(CompetitiveType.AllianceLeague, out var league)
            ? AllianceLeague.Open(work, league) : null;

    private static IEnumerable<MatchData> FindMatches(Work work, ManagerAccount manager) =>
        FindLeague(work, manager) is { } league ? Describe(work, manager.ClubId, league) : FindBegunBeforeLeaving(work, manager.ClubId);

    /// <summary>This week's matches for an alliance that the club has left since. One may still be going on.</summary>
    private static IEnumerable<MatchData> FindBegunBeforeLeaving(Work work, Guid club)
    {
        var hasLeft = work.Look<ClubData>(club).LastJoinedAlliance >= LeagueWeek.Of(work.Now).Monday;
        if (!hasLeft || !work.TryLook<LeagueCalendar>(Guid.Empty, out var calendar)) return [];
        return calendar.Leagues.SelectMany(league => Describe(work, club, AllianceLeague.Open(work, league)!))
            .Where(match => match.IsPlayed && match.Time <= work.Now);
    }

    private static IEnumerable<MatchData> Describe(Work work, Guid club, AllianceLeague league)
    {
        var ended = league.ShowAt(work.Now).CompletedMatch;
        return from teams in league.TeamMatches
               from match in teams.Matches
               where match.HomeClub == club || match.AwayClub == club
               let result = ended.GetValueOrDefault(match.ID) ?? (IsSettled(match) ? LeagueGames.FindWalkover(work, teams, match) : null)
               select match.Describe(Describe(match.HomeClub), Describe(match.AwayClub), result);

        // Nobody is called to a match that won't be played.
        bool IsSettled(MatchModel match) => new MatchClock(match.Time, work.Now, Balance.Squads.LiveMatch).MatchLocked && !league.Results.ContainsKey(match.ID);

        ClubInfoData Describe(Guid side) => work.Look<ClubData>(side).GetClubInfoData() with
        {
            AllianceAvatar = league.Alliances.Values.FirstOrDefault(alliance => alliance.TeamInfo.ContainsKey(side))?.Avatar,
        };
    }
}
