namespace Quendrix.Model.Reports;

/// <summary>Up to four remarks on how the manager's team played, the good ones first. The same match always gets the same.</summary>
public static class TeamComments
{
    private const int Most = 4;
    private const float ClearlyBetter = 20;

    public static IReadOnlyList<ReportComment> Of(IMatchReportDataProvider match, DateTime start)
    {
        var all = All(match).OfType<ReportComment>().ToLookup(static comment => comment.Direction);
        var (good, bad) = (all[CommentDirection.Positive].ToList(), all[CommentDirection.Negative].ToList());
        var random = new Random(unchecked((int)(start.Ticks / TimeSpan.TicksPerMinute)));
        while (good.Count + bad.Count > Most)
        {
            var longer = good.Count > bad.Count ? good : bad;
            longer.RemoveAt(random.Next(longer.Count));
        }
        return [.. good, .. bad];
    }

    private static IEnumerable<ReportComment?> All(IMatchReportDataProvider match)
    {
        var (own, other) = (match.PlayerStats, match.OpponentStats);
        yield return Judge("Training", match.PlayerAverageTrainingBonus, bad: 3, good: 7);
        yield return Judge("BestPlayer", match.PlayerBestMatchRating, bad: 6, good: 8);
        yield return Judge("WicketDown", other.BowlOut, bad: 4, good: 7);
        yield return JudgeLow("Opponent4Pointers", other.Boundry4, good: 10, bad: 18);
        yield return JudgeLow("Opponent6Pointers", other.Boundry6, good: 2, bad: 4);
        yield return Judge("Player4Pointers", own.Boundry4, bad: 10, good: 18);
        yield return Judge("Player6Pointers", own.Boundry6, bad: 2, good: 4);
        yield return Judge("OpponentOutedBatsmen", other.WicketsLost, bad: 4, good: 7);
        yield return CompareQuality(match);
    }

    private static ReportComment? Judge(string what, float value, float bad, float good) =>
        value > good ? Good(what) : value < bad ? Bad(what) : null;

    private static ReportComment? JudgeLow(string what, float value, float good, float bad) =>
        value < good ? Good(what) : value > bad ? Bad(what) : null;

    private static ReportComment CompareQuality(IMatchReportDataProvider match)
    {
        var isLost = match.WinningTeam is { } winner && winner.Club.ID != match.UserClubID;
        var (won, lost) = match.TeamQualityDifference switch
        {
            < -ClearlyBetter => ("WinOpponentTeamIsBetter", "LostOpponentTeamIsBetter"),
            > ClearlyBetter => ("WinPlayerTeamIsBetter", "LostPlayerTeamIsBetter"),
            _ => ("WinTeamsAreEqual", "LostTeamsAreEqual"),
        };
        return isLost ? new ReportComment(CommentDirection.Negative, lost) : new ReportComment(CommentDirection.Positive, won);
    }

    private static ReportComment Good(string what) => new(CommentDirection.Positive, $"{what}Positive");

    private static ReportComment Bad(string what) => new(CommentDirection.Negative, $"{what}Negative");
}
