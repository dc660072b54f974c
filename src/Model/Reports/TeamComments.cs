namespace Quendrix.Model.Reports;

/// <summary>Up to four remarks on how the manager's team played, the good ones first: those that set the match apart from others.</summary>
public static class TeamComments
{
    private const int Most = 4;

    /// <summary>Between teams that are further apart, the better one wins two matches of three or more.</summary>
    private const float ClearlyBetter = 6;

    /// <summary>A team whose condition is lower on average loses two of three matches to one as good as itself.</summary>
    private const float Tired = 50;

    public static IReadOnlyList<ReportComment> Of(IMatchReportDataProvider match)
    {
        var all = All(match).OfType<Remark>().ToLookup(static remark => remark.Direction);
        var (good, bad) = (all[CommentDirection.Positive].ToList(), all[CommentDirection.Negative].ToList());
        while (good.Count + bad.Count > Most)
        {
            var longer = good.Count > bad.Count ? good : bad;
            longer.Remove(longer.MinBy(static remark => remark.Weight)!);
        }
        return [.. good.Concat(bad).Select(static remark => new ReportComment(remark.Direction, remark.Key))];
    }

    /// <summary>Each limit is passed in about one of five matches between usual teams.</summary>
    private static IEnumerable<Remark?> All(IMatchReportDataProvider match)
    {
        var (own, other) = (match.PlayerStats, match.OpponentStats);
        var isLost = match.WinningTeam is { } winner && winner.Club.ID != match.UserClubID;
        // Training that paid off has won a match, and more of it helps only who has lost one.
        var training = Judge("Training", match.TrainingBonusDifference, bad: -2, good: 6);
        yield return training?.Direction == (isLost ? CommentDirection.Negative : CommentDirection.Positive) ? training : null;
        yield return Judge("BestPlayer", match.PlayerBestMatchRating, bad: 7.8f, good: 9);
        yield return Judge("WicketDown", other.BowlOut, bad: 0.5f, good: 2.5f);
        yield return Judge("Opponent4Pointers", other.Boundry4, bad: 16, good: 10);
        yield return Judge("Opponent6Pointers", other.Boundry6, bad: 7, good: 2);
        yield return Judge("Player4Pointers", own.Boundry4, bad: 10, good: 16);
        yield return Judge("Player6Pointers", own.Boundry6, bad: 2, good: 7);
        yield return Judge("OpponentOutedBatsmen", other.WicketsLost, bad: 4, good: 8);
        yield return isLost && match.PlayerAverageCondition < Tired
            ? new Remark(CommentDirection.Negative, "LostTeamIsTired", float.MaxValue)
            : CompareQuality(match.TeamQualityDifference, isLost);
    }

    private static Remark? Judge(string what, float value, float bad, float good)
    {
        var place = (value - bad) / (good - bad);
        return place > 1 ? new Remark(CommentDirection.Positive, $"{what}Positive", place - 1)
            : place < 0 ? new Remark(CommentDirection.Negative, $"{what}Negative", -place) : null;
    }

    private static Remark CompareQuality(float difference, bool isLost)
    {
        var (won, lost) = difference switch
        {
            < -ClearlyBetter => ("WinOpponentTeamIsBetter", "LostOpponentTeamIsBetter"),
            > ClearlyBetter => ("WinPlayerTeamIsBetter", "LostPlayerTeamIsBetter"),
            _ => ("WinTeamsAreEqual", "LostTeamsAreEqual"),
        };
        var weight = Math.Abs(difference) / ClearlyBetter - 1;
        return isLost ? new Remark(CommentDirection.Negative, lost, weight) : new Remark(CommentDirection.Positive, won, weight);
    }

    /// <param name="Weight">How far the match went beyond what is usual. Below 0 it didn't.</param>
    private sealed record Remark(CommentDirection Direction, string Key, float Weight);
}
