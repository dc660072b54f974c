using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Who plays whom and when, how it went, and where that leaves everybody.</summary>
public sealed class FixtureActions : Feature
{
    /// <summary>The matches of the manager's league, his own and his friends'.</summary>
    public FixtureReply GetFixture()
    {
        var league = GetMatches(ClubId);
        var friends = Club.FriendList.SelectMany(friend => GetMatches(friend).Where(match => match.IsOf(friend)));
        return new FixtureReply(
            MyFixture: Describe(league.Where(match => match.IsOf(ClubId))),
            FriendFixture: Describe(friends.DistinctBy(match => match.ID).OrderBy(match => match.Time)),
            LeagueFixture: Describe(league),
            AllianceLeagueID: Guid.Empty,
            AllianceLeagueStatusCurrentPeriod: AllianceLeagueStatus.None);
    }

    /// <summary>While he practises, a manager has the same matches ahead.</summary>
    public FixtureReply GetTutorialFixture() => GetFixture();

    /// <summary>How matches went. Friends may play in other leagues than the one named in the request, so ids alone count.</summary>
    public MatchDataReply GetMatchData(HashSet<Guid> seasonMatchIDList)
    {
        var found = Describe(Club.FriendList.Prepend(ClubId).SelectMany(GetMatches)
            .Where(match => seasonMatchIDList.Contains(match.ID)).DistinctBy(match => match.ID));

        // A match that is gone belonged to a season that is over: then the game asks for the new schedule.
        return new MatchDataReply(Success: found.Count == seasonMatchIDList.Count, found);
    }

    public HomePreviewReply GetHomePageMatchPreview(Guid matchID)
    {
        var matches = GetMatches(ClubId);
        if (matches.Find(match => match.ID == matchID) is not { } match) return new HomePreviewReply(Success: false, null);

        var preview = new HomePageData
        {
            MatchID = match.ID,
            MatchType = CompetitiveType.League,
            Time = match.Time,
            CurrentPosition = Table.FindPlace(ClubId, Work.Look<League>(Club.LeagueID), matches),
            HomeClub = Preview(match.Home, matches),
            AwayClub = Preview(match.Away, matches),
            StadiumName = Work.Look<ClubData>(match.Home).StadiumName,
        };
        return new HomePreviewReply(Success: true, preview);
    }

    public HomePreviewReply GetTutorialHomePageMatchPreview(Guid matchID) => GetHomePageMatchPreview(matchID);

    /// <summary>The table of the manager's own league.</summary>
    public LeagueStandingReply GetLeagueStanding()
    {
        var matches = GetMatches(ClubId);
        var table = Table.Make(Work.Look<League>(Club.LeagueID), matches);
        foreach (var row in table)
        {
            var club = Work.Look<ClubData>(row.ClubID);
            (row.ClubName, row.EmblemData, row.Form) = (club.Name, club.GetActiveEmblemData(), Table.GetForm(club, matches));
        }
        return new LeagueStandingReply(new LeagueStandingData { ClubDetail = table });
    }

    private List<MatchData> Describe(IEnumerable<Match> matches) => [.. matches.Select(Describe)];

    private MatchData Describe(Match match)
    {
        var data = new MatchData
        {
            LeagueType = CompetitiveType.League,
            ID = match.ID,
            SeasonDay = match.Day,
            Time = match.Time,
            HomeClub = Work.Look<ClubData>(match.Home).GetClubInfoData(),
            AwayClub = Work.Look<ClubData>(match.Away).GetClubInfoData(),
        };
        if (match.IsCalledOff) (data.MatchDone, data.Walkover) = (true, Walkover.Nobody);
        if (match.Score is not { } score) return data;

        data.MatchDone = true;
        data.FirstBatsTeam = score.HomeBatsFirst ? match.Home : match.Away;
        (data.HomeScore, data.HomeWicketLost, data.HomePlayTime) = Describe(score.Home, isFirst: score.HomeBatsFirst);
        (data.AwayScore, data.AwayWicketLost, data.AwayPlayTime) = Describe(score.Away, isFirst: !score.HomeBatsFirst);
        return data;
    }

    private static (int, int, MatchTimeLine) Describe(Innings innings, bool isFirst) =>
        (innings.Runs, innings.Wickets, innings.GetEnd(isFirst));

    private CricketHomePageMatchPreviewClubData Preview(Guid id, List<Match> matches)
    {
        var (club, squad) = (Work.Look<ClubData>(id), Work.Look<SquadData>(id));
        return new CricketHomePageMatchPreviewClubData
        {
            ClubID = id,
            ClubName = club.Name,
            EmblemData = club.GetActiveEmblemData(),
            ClubCA = squad.AverageCAForLineup,
            ClubPercentCA = squad.CAScore,
            ClubStar = squad.CAStar,
            MatchHistories = Table.GetForm(club, matches),
            ClubFame = squad.ClubFame,
            WorldRanking = club.WorldRanking,
        };
    }
}
