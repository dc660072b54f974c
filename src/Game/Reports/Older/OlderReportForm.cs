using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Reports.Older;

/// <summary>Opens something about the last match that the club has played.</summary>
internal abstract class OlderReportForm : IOlderForm
{
    public abstract string Name { get; }

    public void Open()
    {
        var match = MatchDataManager.Instance.LastMatchPlayed;
        if (match.ID == Guid.Empty) UIManager.inst!.ShowNotification(Localize("match_report_unavailable"));
        else MatchReportHandler.Instance.GetMatchReport(match.ID, answer =>
        {
            if (answer is null) UIManager.inst?.ShowNotification(Localize("match_report_unavailable"));
            else Open(match, answer);
        });
    }

    protected abstract void Open(MatchData match, ReportAndReward report);
}
