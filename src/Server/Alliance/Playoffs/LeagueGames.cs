using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Server.Data;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Plans the matches of a league and plays them when they begin.</summary>
internal sealed class LeagueGames(Work work, AllianceLeague league)
{
    private readonly LeagueWeek week = new(league.Monday);

    /// <summary>Two weeks later a match is forgotten, so of those that were played during a long absence scores are enough.</summary>
    private bool CanBeWatched => work.Now < league.Monday.AddDays(14);

    public void PlanSemifinals(AllianceTeamMatchModel first, AllianceTeamMatchModel second) =>
        league.Semifinals = [Plan(first, week.SemifinalDay + Balance.AllianceRules.Morning), Plan(second, week.SemifinalDay + Balance.AllianceRules.Evening)];

    public void Play(DateTime moment)
    {
        if (moment == week.FinalDay) PlanFinals();
        foreach (var teams in league.TeamMatches)
            foreach (var match in teams.Matches.Where(match => match.Time <= moment && !league.Results.ContainsKey(match.ID)))
                work.Attempt($"Alliance match {match.ID}", () => Play(teams, match),
                    instead: () => league.Results[match.ID] = Skip(match, MatchResult.Draw, MatchResult.Draw));
        foreach (var teams in league.TeamMatches.Where(teams => teams.Matches[^1].Time == moment)) TellResult(teams);
        if (moment == week.Ceremony) new Ceremony(work, league).Hold();
    }

    /// <summary>
    /// A club that is no longer with its alliance loses without a match. Where neither side is there, both get their share. Null when both are.
    /// </summary>
    public static MatchRecordDetail? FindWalkover(Work work, AllianceLeagueMatchDataModel teams, MatchModel match)
    {
        var (isHomeThere, isAwayThere) = (IsThere(teams.HomeAlliance, match.HomeClub), IsThere(teams.AwayAlliance, match.AwayClub));
        return isHomeThere && isAwayThere ? null : Skip(
            match, isHomeThere ? MatchResult.WinBye : isAwayThere ? MatchResult.Lose : MatchResult.Draw,
            isAwayThere ? MatchResult.WinBye : isHomeThere ? MatchResult.Lose : MatchResult.Draw);

        bool IsThere(Guid id, Guid club) => work.TryLook<AllianceData>(id, out var alliance) && alliance.Member.ContainsKey(club);
    }

    private static MatchRecordDetail Skip(MatchModel match, MatchResult home, MatchResult away) => new()
    {
        MatchID = match.ID, HomeClubID = match.HomeClub, AwayClubID = match.AwayClub, HomeResult = home, AwayResult = away, TimeStamp = match.Time,
    };

    private void PlanFinals()
    {
        var table = league.ShowAt(week.FinalDay);
        var winners = league.Semifinals.ConvertAll(teams => FindWinner(teams, table));
        var losers = league.Semifinals.ConvertAll(teams => teams.Pairing.GetOther(FindWinner(teams, table)));
        league.Finals =
        [
            Plan(new(winners[0], winners[1]), week.FinalDay + Balance.AllianceRules.Evening),
            Plan(new(losers[0], losers[1]), week.FinalDay + Balance.AllianceRules.Morning),
        ];
    }

    private void TellResult(AllianceLeagueMatchDataModel teams)
    {
        var end = teams.Matches[^1].Time + Balance.AllianceRules.MatchLength;
        var winner = FindWinner(teams, league.ShowAt(end));
        foreach (var id in new[] { teams.HomeAlliance, teams.AwayAlliance })
            if (work.TryGet<AllianceData>(id, out var alliance))
                work.Tell(new AlliancesMet(alliance.Captain, id, end, league.Alliances[teams.Pairing.GetOther(id)].Name, IsWon: id == winner));
    }

    private Guid FindWinner(AllianceLeagueMatchDataModel teams, AllianceLeagueTableData table) =>
        AllianceScore.Of(teams, table, league.Alliances).IsHomeWinner ? teams.HomeAlliance : teams.AwayAlliance;

    private AllianceLeagueMatchDataModel Plan(AllianceTeamMatchModel pairing, DateTime start)
    {
        var random = work.NewRandom();
        var clubs = league.Alliances[pairing.AllianceA].TeamInfo.Keys.Zip(league.Alliances[pairing.AllianceB].TeamInfo.Keys);
        return new AllianceLeagueMatchDataModel
        {
            HomeAlliance = pairing.AllianceA,
            AwayAlliance = pairing.AllianceB,
            Matches =
            [
                .. clubs.Select((sides, i) => new MatchModel
                {
                    ID = random.NextId(),
                    HomeClub = sides.First,
                    AwayClub = sides.Second,
                    SeasonDay = start.Date == week.FinalDay ? 2 : 1,
                    Time = start + i * Balance.AllianceRules.MatchSlot,
                }),
            ],
        };
    }

    private void Play(AllianceLeagueMatchDataModel teams, MatchModel match) => league.Results[match.ID] = FindWalkover(work, teams, match)
        ?? Play(match, Bring(teams.HomeAlliance, match.HomeClub, match.Time), Bring(teams.AwayAlliance, match.AwayClub, match.Time));

    private TeamData Bring(Guid alliance, Guid club, DateTime time) =>
        new Teams(work, time).BringBorrowed(club, new AllianceSquad(work, work.Get<AllianceData>(alliance)).Bring(time));

    private MatchRecordDetail Play(MatchModel match, TeamData home, TeamData away)
    {
        var played = new PlayedMatch
        {
            ID = match.ID, Type = CompetitiveType.AllianceLeague, Competition = league.ID, Day = match.SeasonDay, Time = match.Time, Home = home, Away = away,
        };
        played.Play();
        if (CanBeWatched) work.Add(match.ID, played);
        foreach (var (player, figures) in PlayerFigures.Count(played.Log))
        {
            league.Runs[player] = league.Runs.GetValueOrDefault(player) + figures.Runs;
            league.Wickets[player] = league.Wickets.GetValueOrDefault(player) + figures.Wickets;
        }
        var (score, isHomeWon) = (played.Log.Score, played.Log.IsHomeWon);
        work.GetOrAdd<AllianceTally>(match.HomeClub).Count(isHomeWon);
        work.GetOrAdd<AllianceTally>(match.AwayClub).Count(!isHomeWon);
        return new MatchRecordDetail
        {
            MatchID = match.ID,
            HomeClubID = match.HomeClub,
            AwayClubID = match.AwayClub,
            HomeResult = isHomeWon ? MatchResult.WinNormal : MatchResult.Lose,
            AwayResult = isHomeWon ? MatchResult.Lose : MatchResult.WinNormal,
            HomeScore = score.Home.Runs,
            AwayScore = score.Away.Runs,
            HomeWicketLost = score.Home.Wickets,
            AwayWicketLost = score.Away.Wickets,
            HomePlayTime = score.Home.GetEnd(isFirst: score.HomeBatsFirst),
            AwayPlayTime = score.Away.GetEnd(isFirst: !score.HomeBatsFirst),
            FirstBatsTeam = score.HomeBatsFirst ? match.HomeClub : match.AwayClub,
            TimeStamp = match.Time,
        };
    }
}
