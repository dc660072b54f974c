using Quendrix.Game.Ui;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Reports.Older;

internal sealed class MatchEndedForm : OlderReportForm
{
    public override string Name => "Match ended";

    protected override void Open(MatchData match, ReportAndReward report) =>
        UIManager.inst?.Show(new MatchEndedPopup(match, report.matchReport, report.matchReward));
}
