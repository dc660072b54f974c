using Quendrix.Model.Accounts;
using Quendrix.Model.Alliances;
using Quendrix.Model.Matches;
using Quendrix.Model.Squads;
using Quendrix.Server.Actions;
using Quendrix.Server.World;

namespace Quendrix.Server.Fixtures;

/// <summary>Who plays whom and when, and how it went.</summary>
public sealed class FixtureActions : Feature
{
    /// <summary>The matches of the manager's league, his own and his friends'.</summary>
    public object GetFixture()
    {
        var league = GetMatches(ClubId);
        return new
        {
            MyFixture = Describe(league.Where(match => match.IsOf(ClubId))),
            FriendFixture = Describe(Club.FriendList.SelectMany(friend => GetMatches(friend).Where(match => match.IsOf(friend)))
                .DistinctBy(match => match.ID).OrderBy(match => match.Time)),
            LeagueFixture = Describe(league),
            AllianceLeagueID = Guid.Empty,
            AllianceLeagueStatusCurrentPeriod = AllianceLeagueStatus.None,
        };
    }

    /// <summary>How matches went. Friends may play in other leagues than the one named in the request, so ids alone count.</summary>
    public object GetMatchData(HashSet<Guid> seasonMatchIDList)
    {
        var found = Describe(Club.FriendList.Prepend(ClubId).SelectMany(GetMatches)
            .Where(match => seasonMatchIDList.Contains(match.ID)).DistinctBy(match => match.ID));

        // A match that is gone belonged to a season that is over: then the game asks for the new schedule.
        return new { Success = found.Count == seasonMatchIDList.Count, MatchDataList = found };
    }

    public object GetHomePageMatchPreview(Guid matchID)
    {
        if (GetMatches(ClubId).Find(match => match.ID == matchID) is not { } match) return new { Success = false };

        var preview = new HomePageData
        {
            MatchID = match.ID,
            MatchType = CompetitiveType.League,
            Time = match.Time,
            HomeClub = Preview(match.Home),
            AwayClub = Preview(match.Away),
        };
        return new { Success = true, HomePageMatchPreviewData = preview };
    }

    /// <summary>No alliance plays in a league yet.</summary>
    public object GetAllianceLeagueStatus() => new
    {
        AllianceLeagueStatus = new { CurrentPeriod = AllianceLeagueStatus.None },
        AllianceLeagueID = Guid.Empty,
    };

    private List<Match> GetMatches(Guid club) => Work.Look<Schedule>(Work.Look<ClubData>(club).LeagueID).Matches;

    private List<MatchData> Describe(IEnumerable<Match> matches) => [.. matches.Select(Describe)];

    private MatchData Describe(Match match) => new()
    {
        LeagueType = CompetitiveType.League,
        ID = match.ID,
        SeasonDay = match.Day,
        Time = match.Time,
        HomeClub = Work.Look<ClubData>(match.Home).GetClubInfoData(),
        AwayClub = Work.Look<ClubData>(match.Away).GetClubInfoData(),
    };

    private CricketHomePageMatchPreviewClubData Preview(Guid id)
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
            ClubFame = squad.ManagerFame + squad.SquadFame,
            WorldRanking = club.WorldRanking,
        };
    }
}
