using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Why the manager's side won or lost.</summary>
internal sealed class ReportReasons : Column
{
    public ReportReasons(MatchReportData report) : base(10)
    {
        var title = report.WinningTeam is not { } winner ? "match_drawn" : winner.Club.ID == report.UserClubID ? "why_you_won" : "why_you_lost";
        Add(new Label { Text = Localize(title), Style = Lettering.Strong });
        foreach (var comment in TeamComments.Of(report)) Add(new FigureRemark(comment));
    }
}
