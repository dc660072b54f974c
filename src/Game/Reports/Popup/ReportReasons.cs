using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Why a match ended as it did. Who was for neither side reads what the winners had ahead of the others.</summary>
internal sealed class ReportReasons : Column
{
    public ReportReasons(MatchReportData report, bool isOwn) : base(10)
    {
        var winner = report.WinningTeam?.Club;
        var title = winner is null ? Localize("match_drawn")
            : !isOwn ? Localize("why_club_won", winner.Name)
            : Localize(winner.ID == report.UserClubID ? "why_you_won" : "why_you_lost");
        Add(new Label { Text = title, Style = Lettering.Strong, SmallestSize = Lettering.Smallest });
        foreach (var remark in isOwn ? TeamComments.Of(report).Select(static comment => new FigureRemark(comment)) : Compare(report)) Add(remark);
    }

    private static IEnumerable<Remark> Compare(MatchReportData report) => TeamComments.Of(report)
        .Where(static comment => comment.Direction == CommentDirection.Positive).Select(static comment => comment.Figure!.TellBoth()).Distinct()
        .Select(static text => new Remark(text));
}
