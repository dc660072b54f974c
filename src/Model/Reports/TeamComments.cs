using static Quendrix.Model.Reports.CommentDirection;

namespace Quendrix.Model.Reports;

/// <summary>
/// Up to four remarks that tell why the manager's team won or lost, the good ones first. They are those that set the match apart from
/// others, and at most one of them speaks against the result.
/// </summary>
public static class TeamComments
{
    private const int Most = 4;

    /// <summary>In percent of ability. Between teams that are further apart, the better one wins two matches of three or more.</summary>
    private const float ClearlyBetter = 12;

    /// <summary>A team whose condition is lower on average loses two of three matches to one as good as itself.</summary>
    private const float Tired = 50;

    /// <summary>Of a remark that is true of most matches. It is made only where there is hardly anything else to say.</summary>
    private const float Usual = -1;

    public static IReadOnlyList<ReportComment> Of(IMatchReportDataProvider match)
    {
        var isLost = match.WinningTeam is { } winner && winner.Club.ID != match.UserClubID;
        var remarks = All(match, isLost).OfType<Remark>().OrderByDescending(static remark => remark.Weight)
            .ToLookup(remark => remark.Comment.Direction == (isLost ? Negative : Positive));
        var despite = remarks[false].Take(1).ToArray();
        var reasons = remarks[true].Take(Most - despite.Length).Where(static (remark, index) => remark.Weight > Usual || index < 2);
        return [.. despite.Concat(reasons).Select(static remark => remark.Comment).OrderBy(static comment => comment.Direction)];
    }

    /// <summary>Each limit is passed in about one of five matches between usual teams.</summary>
    private static IEnumerable<Remark?> All(IMatchReportDataProvider match, bool isLost)
    {
        var (own, other) = (match.PlayerStats, match.OpponentStats);
        // Training that paid off has won a match, and more of it helps only who has lost one.
        var training = Judge("Training", new("skill", match.TrainingBonusDifference), bad: -2, good: 6);
        yield return training?.Comment.Direction == (isLost ? Negative : Positive) ? training : null;
        yield return Judge("BestPlayer", new("best_rating", match.PlayerBestMatchRating, match.OpponentBestMatchRating), bad: 7.8f, good: 9, apart: 0.5f);
        yield return Judge("WicketDown", new("bowled", other.BowlOut, own.BowlOut), bad: 0.5f, good: 2.5f);
        yield return Judge("Opponent4Pointers", new("four", own.Boundry4, other.Boundry4, IsAboutRival: true), bad: 16, good: 10);
        yield return Judge("Opponent6Pointers", new("six", own.Boundry6, other.Boundry6, IsAboutRival: true), bad: 7, good: 2.5f);
        yield return Judge("Player4Pointers", new("four", own.Boundry4, other.Boundry4), bad: 10, good: 16);
        yield return Judge("Player6Pointers", new("six", own.Boundry6, other.Boundry6), bad: 2, good: 7);
        yield return Judge("OpponentOutedBatsmen", new("wicket", other.WicketsLost, own.WicketsLost), bad: 4, good: 8);
        yield return isLost && match.PlayerAverageCondition < Tired
            ? new Remark(new(Negative, "LostTeamIsTired", Figure: new("condition", match.PlayerAverageCondition)), float.MaxValue)
            : CompareQuality(match.TeamQualityDifference, isLost);
    }

    /// <param name="apart">Where the two sides were nearer to each other, it decided nothing. One wicket or six more is luck.</param>
    /// <returns>Null for what is usual, and for what the other side did about as well or as badly.</returns>
    private static Remark? Judge(string what, RemarkFigure figure, float bad, float good, float apart = 2)
    {
        var (value, other) = figure.IsAboutRival ? (figure.Other!.Value, figure.Own) : (figure.Own, figure.Other);
        var place = (value - bad) / (good - bad);
        if ((place > 1) == (good > bad) ? value < other + apart : value > other - apart) return null;
        return place > 1 ? new Remark(new(Positive, $"{what}Positive", Figure: figure), place - 1)
            : place < 0 ? new Remark(new(Negative, $"{what}Negative", Figure: figure), -place) : null;
    }

    private static Remark CompareQuality(float difference, bool isLost)
    {
        var (won, lost) = difference switch
        {
            < -ClearlyBetter => ("WinOpponentTeamIsBetter", "LostOpponentTeamIsBetter"),
            > ClearlyBetter => ("WinPlayerTeamIsBetter", "LostPlayerTeamIsBetter"),
            _ => ("WinTeamsAreEqual", "LostTeamsAreEqual"),
        };
        var isUsual = Math.Abs(difference) <= ClearlyBetter || difference > 0 && !isLost;
        var comment = isLost ? new ReportComment(Negative, lost) : new ReportComment(Positive, won);
        return new Remark(comment with { Figure = new("skill", difference) }, isUsual ? Usual : Math.Abs(difference) / ClearlyBetter - 1);
    }

    /// <param name="Weight">How far the match went beyond what is usual.</param>
    private sealed record Remark(ReportComment Comment, float Weight);
}
