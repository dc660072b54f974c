using Quendrix.Game.Ui;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Reports.Older;

internal sealed class MatchReportForm : OlderReportForm
{
    public override string Name => "Match report";

    protected override void Open(MatchData match, ReportAndReward report) =>
        UIManager.inst?.Show(new MatchReportPopup(match, report.matchReport, report.matchReward));
}
