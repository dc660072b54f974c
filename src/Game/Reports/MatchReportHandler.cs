using Quendrix.Engine;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports;

/// <summary>
/// Fetches the reports of matches, and keeps those of the season on this machine. Whoever asks for one that is on its way gets the same
/// answer.
/// </summary>
public sealed class MatchReportHandler : Singleton<MatchReportHandler>
{
    private readonly Dictionary<Guid, Handlers<Action<ReportAndReward?>>> waitingToBeReported = [];

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <param name="callback">Told at once what is known already. Null: there is no report, or the server can't be reached.</param>
    public void GetMatchReport(Guid matchID, Action<ReportAndReward?> callback)
    {
        if (SavedReports.Of(Club).Load(matchID) is { } known)
        {
            known.matchReport.UserClubID = Club.ID;
            callback(known);
            return;
        }
        if (waitingToBeReported.TryGetValue(matchID, out var waiting)) waiting.Add(callback);
        else
        {
            waitingToBeReported[matchID] = [callback];
            Ask(matchID);
        }
    }

    private static ReportAndReward? Take(Guid matchID, MatchReportReply reply)
    {
        if (!reply.Success || reply.MatchReportData is not { } report) return null;
        report.isNewMatchReport = true;
        report.UserClubID = Club.ID;
        var answer = new ReportAndReward(report, reply.MatchRewardData ?? new MatchReward());
        if (answer.IsDataValid) SavedReports.Of(Club).Save(matchID, answer);
        else Log.Warning("MatchReportHandler: the server's report lacks something. Thus, it will not be cached.");
        // Clubs may have changed their names and emblems since the schedule was made.
        foreach (var side in new[] { report.homeTeam, report.awayTeam })
            MatchDataManager.Instance.RefreshClubInfoDataInCachedFixture(side.Club.GetClubInfoData());
        return answer;
    }

    private void Ask(Guid matchID)
    {
        ReportAndReward? answer = null;
        NetworkController.Instance.GetMatchReport(matchID, Club.ID).Quietly()
            .Then(reply => answer = Take(matchID, reply))
            .Always(() =>
            {
                waitingToBeReported.Remove(matchID, out var callbacks);
                callbacks!.Tell(this, callback => callback(answer));
            });
    }
}
