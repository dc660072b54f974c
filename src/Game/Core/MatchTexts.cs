using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core;

public static class MatchTexts
{
    /// <summary>Overs bowled until then.</summary>
    public static string Overs(this MatchTimeLine end) => Overs(end.BallsBowled);

    /// <summary>One that wasn't finished counts its balls behind a point.</summary>
    public static string Overs(int balls) => balls % 6 == 0 ? $"{balls / 6}" : $"{balls / 6}.{balls % 6}";

    /// <summary>Overs in words, as in "1 over" or "3.4 overs".</summary>
    public static string CountOvers(int balls) => Localize(balls == 6 ? "one_over" : "overs", Overs(balls));

    /// <summary>The result as one line: who won, by how much, and, after a chase, with how many balls left.</summary>
    public static string WonByText(this MatchData match)
    {
        if (!match.IsPlayed) return Localize(match.Walkover == Walkover.Nobody ? "match_not_played" : "match_got_won_bye");
        if (match.HomeScore == match.AwayScore) return Localize("match_drawn");
        return match.WonByText(match.WinningTeam.Name ?? "");
    }

    /// <param name="winner">Empty where his name stands beside it.</param>
    public static string WonByText(this MatchData match, string winner)
    {
        var result = WonBy(winner, match.IsWonByRuns, match.IsWonByRuns ? match.WonBy : match.WonByWickets);
        return match.BallsLeft switch
        {
            _ when match.IsWonByRuns => result,
            0 => result,
            1 => $"{result} ({Localize("ball_left", 1)})",
            var balls => $"{result} ({Localize("balls_left", balls)})",
        };
    }

    /// <param name="isByRuns">Else by wickets.</param>
    public static string WonBy(string winner, bool isByRuns, int margin) =>
        Localize(isByRuns ? margin == 1 ? "won_by_run" : "won_by_runs" : margin == 1 ? "won_by_wicket" : "won_by_wickets", winner, margin);
}
