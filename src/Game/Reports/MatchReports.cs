/*
 * Fetches a match's report behind a loader, then opens it in a popup or notifies that there is
 * none.
 */
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Reports;

/// <summary>Opens the report of a match that is over.</summary>
public static class MatchReports
{
    public static void Open(MatchData match)
    {
        // Has to come before the request: a saved report is answered within the call, and its Hide
        // would otherwise run first.
        LoaderPopup.Show();
        MatchReportHandler.Instance.GetMatchReport(match.ID, answer =>
        {
            LoaderPopup.Hide();
            if (answer is null)
            {
                UIManager.inst!.ShowNotification(Localize("match_report_unavailable"));
                return;
            }
            UIManager.inst!.Show(new MatchReportNewPopup(match, answer.matchReport, answer.matchReward));
            // Only the last match played is reported to the server as read.
            if (match.ID == MatchDataManager.Instance.LastMatchPlayed.ID) NetworkController.Instance.ReadMatchReport(match.ID).Quietly();
        });
    }
}
