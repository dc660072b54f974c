using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Server.World;

/// <summary>The table of a league. It is worked out from the scores each time, so that it can't disagree with them.</summary>
internal static class Table
{
    private const int FormLength = 5;

    /// <summary>The first place first. Names, emblems and form are left to the caller.</summary>
    public static List<LeagueStadingEntry> Make(League league, List<Match> matches)
    {
        var played = matches.FindAll(match => match.Score != null);
        var table = Rank(league, played);
        var lastDay = played.Select(match => match.Day).DefaultIfEmpty().Max();
        var before = Rank(league, played.FindAll(match => match.Day < lastDay));
        if (before[0].MatchPlayed == 0) return table;

        foreach (var club in table)
            club.PositionChange = club.CurrentPosition - before.Find(old => old.ClubID == club.ClubID)!.CurrentPosition;
        return table;
    }

    /// <summary>The place of a club, from 1. Without results the table is in no order: then it is 0.</summary>
    public static int FindPlace(Guid club, League league, List<Match> matches) =>
        matches.Exists(static match => match.Score != null) ? Make(league, matches).Find(row => row.ClubID == club)!.CurrentPosition : 0;

    /// <summary>The last results of a club, the newest last. Those before it was founded were another's, whose place it has taken.</summary>
    public static List<MatchResult> GetForm(ClubData club, List<Match> matches) =>
    [
        .. matches.Where(match => match.Score != null && match.IsOf(club.ID) && match.Time > club.FoundedDate).OrderBy(match => match.Time).TakeLast(FormLength)
            .Select(match => match.IsWonBy(club.ID) ? MatchResult.WinNormal : MatchResult.Lose),
    ];

    private static List<LeagueStadingEntry> Rank(League league, List<Match> played)
    {
        var table = league.Clubs.Select(club => AddUp(club, played))
            .OrderByDescending(club => club.Points).ThenByDescending(club => club.NetRunRate).ToList();
        foreach (var (i, club) in table.Index()) club.CurrentPosition = i + 1;
        return table;
    }

    private static LeagueStadingEntry AddUp(Guid club, List<Match> played)
    {
        var (home, away) = (played.FindAll(match => match.Home == club), played.FindAll(match => match.Away == club));
        var won = home.Concat(away).Count(match => match.IsWonBy(club));
        var scored = home.Select(match => match.Score!.Home).Concat(away.Select(match => match.Score!.Away));
        var conceded = home.Select(match => match.Score!.Away).Concat(away.Select(match => match.Score!.Home));
        return new LeagueStadingEntry
        {
            ClubID = club,
            MatchPlayed = home.Count + away.Count,
            Won = won,
            Lost = home.Count + away.Count - won,
            Points = Balance.Leagues.PointsForWin * won,
            NetRunRate = GetRunRate(scored) - GetRunRate(conceded),
        };
    }

    /// <summary>Runs an over. A side that is all out counts as if it had batted to the end.</summary>
    private static float GetRunRate(IEnumerable<Innings> innings)
    {
        var (runs, balls) = (0, 0);
        foreach (var one in innings)
        {
            runs += one.Runs;
            balls += one.Wickets == Balance.Matches.Wickets ? Balance.Matches.Balls : one.Balls;
        }
        return balls == 0 ? 0 : 6f * runs / balls;
    }
}
