using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>What a report says of a team or a player.</summary>
public class CommentLine(ReportComment comment, float size = 24) : Remark(TextOf(comment), IsGood(comment.Direction), size)
{
    private static string TextOf(ReportComment comment) =>
        comment.Number is { } number ? Localize(comment.Key, number) : Localize(comment.Key);

    private static bool? IsGood(CommentDirection direction) =>
        direction == CommentDirection.Neutral ? null : direction == CommentDirection.Positive;
}
