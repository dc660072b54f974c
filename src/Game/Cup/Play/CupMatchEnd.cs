using Quendrix.Game.Core;
using Quendrix.Game.Live;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Cup.Play;

/// <summary>Takes over what a cup match has changed, and leads to its result or to the live page.</summary>
internal static class CupMatchEnd
{
    private static UserManager Model => UserManager.Instance;

    public static void Take(CupPlay play, MatchData match, CupGameReply reply)
    {
        if (reply.CupMatchReportData is { } result)
        {
            TakeWins(result.DailyCupReward, result.CupDailyWin);
            Model.SquadManager.Take(result.PlayerSquad);
            ShowResult(play, match, result.MatchReportData);
        }
        else if (reply is { CupMatchResultData: { } record, MatchReportData: { } report }) Watch(play, match, record, report);
    }

    /// <summary>What the match has brought would tell how it ends, so that is taken over after it.</summary>
    private static void Watch(CupPlay play, MatchData match, CupMatchResultData record, MatchReportData report)
    {
        Model.SquadManager.Take(record.PlayerSquad);
        new WatchedMatch(report.Complete(match), report, play.Cup.Name, play.PlaysTiredPlayers).Keep();
        IPageMenu.Current!.OpenPage(Page.Live, subject: new MatchToWatch(match, new LiveMatchReply(record.MatchData, report, null))
        {
            CanBeSkipped = true,
            Ended = () =>
            {
                IPageMenu.Current!.OpenPage(Page.Cup);
                Tell();
            },
            Left = Tell,
        });

        void Tell()
        {
            WatchedMatch.Take();
            TakeWins(record.DailyCupReward, record.CupDailyWin);
            ShowResult(play, match, report);
        }
    }

    /// <summary>The game has ended while the manager watched his last match.</summary>
    public static void TellLast(Action finished)
    {
        if (WatchedMatch.Take() is not { } last) return;
        Report(last.Cup, isSkipLiveMatch: false, last.PlaysTiredPlayers, last.Report);
        ShowResult(last.Match, last.Report, finished);
    }

    public static void Report(string cup, bool isSkipLiveMatch, bool skipsTiredPlayers, MatchReportData report) => AnalyticManager.Instance.Report(
        AnalyticEventID.Play_Cup, ("cupType", cup), ("liveSkip", isSkipLiveMatch), ("skipTiredPlayer", skipsTiredPlayers), ("winMatch", IsWin(report)));

    private static void ShowResult(CupPlay play, MatchData match, MatchReportData report)
    {
        Report(play.Cup.Name, play.IsSkipLiveMatch, play.PlaysTiredPlayers, report);
        ShowResult(report.Complete(match), report, play.Finished);
    }

    private static void ShowResult(MatchData match, MatchReportData report, Action finished) =>
        UIManager.inst!.Show(new CupWinLosePopup(match, report, IsWin(report), finished));

    private static bool IsWin(MatchReportData report) => report.WinningTeam?.Club.ID == Model.ClubData!.ID;

    private static void TakeWins(List<DailyCupReward> rewards, int wins) =>
        (Model.ClubData!.DailyCupRewardData, Model.ClubData.CupDailyWin) = (rewards, wins);
}
