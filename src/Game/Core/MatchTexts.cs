using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core;

public static class MatchTexts
{
    /// <summary>Overs bowled until then. One that wasn't finished counts its balls behind a point.</summary>
    public static string Overs(this MatchTimeLine end) =>
        end.BallsBowled % 6 == 0 ? $"{end.BallsBowled / 6}" : $"{end.BallsBowled / 6}.{end.BallsBowled % 6}";

    /// <summary>The result as one line: who won, by how much, and with how many balls left.</summary>
    public static string WonByText(this MatchData match)
    {
        var winner = match.WinningTeam.Name ?? "";
        var result = match.IsWonByRuns
            ? Localize(match.WonBy == 1 ? "won_by_run" : "won_by_runs", winner, match.WonBy)
            : Localize(match.WonByWickets == 1 ? "won_by_wicket" : "won_by_wickets", winner, match.WonByWickets);
        return match.BallsLeft switch
        {
            0 => result,
            1 => $"{result} ({Localize("ball_left", 1)})",
            var balls => $"{result} ({Localize("balls_left", balls)})",
        };
    }
}
