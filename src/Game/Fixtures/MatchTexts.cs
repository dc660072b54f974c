using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures;

public static class MatchTexts
{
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
