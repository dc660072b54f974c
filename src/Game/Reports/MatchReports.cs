using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Reports;

/// <summary>Opens the report of a match that is over.</summary>
public static class MatchReports
{
    public static void Open(MatchData match) =>
        NetworkController.Instance.GetMatchReport(match.ID, UserManager.Instance.ClubData!.ID).WithLoader().Then(reply =>
        {
            if (reply.MatchReportData is { } report) UIManager.inst!.Show(new MatchReportNewPopup(match, report, reply.MatchRewardData));
            else UIManager.inst!.ShowNotification(Localize("match_report_unavailable"));
        });
}
