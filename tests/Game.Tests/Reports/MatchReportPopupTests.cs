using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Reports;
using Quendrix.Game.Reports.Older;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Reports;

public class MatchReportPopupTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Plans_ratings_and_fans_of_a_match_have_tabs(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);
        ReportAndReward? answer = null;
        MatchReportHandler.Instance.GetMatchReport(MatchDataManager.Instance.LastMatchPlayed.ID, found => answer = found);
        game.WaitUntil(() => answer is not null);

        var report = answer!.matchReport;
        answer.matchReward.Fans = 1200;
        if (report.homeTeam.Club.ID != report.UserClubID)
            (report.homeTeam, report.awayTeam, report.homeStats, report.awayStats) = (report.awayTeam, report.homeTeam, report.awayStats, report.homeStats);
        UIManager.inst!.Show(new MatchReportPopup(MatchDataManager.Instance.LastMatchPlayed, report, answer.matchReward));
        game.Pass(1);
        foreach (var tab in new[] { "highlights", "statistics", "tactics", "ratings", "fans" })
        {
            game.Press(Localize(tab), within: nameof(MatchReportPopup));
            game.Pass(2);
            game.Picture($"older-report-{tab}-{language}");
            Assert.Empty(game.CutTexts);
        }
        game.Press(Localize("send_thanks"));
        game.Pass(1);
        game.Press(Localize("send_all_thanks"));
        game.Pass(1);
        game.Picture($"older-report-thanks-{language}");
        Assert.True(game.Shows(Localize("already_sent")));

        UIManager.inst.DespawnAllPopup();
        UIManager.inst.Show(new MatchEndedPopup(MatchDataManager.Instance.LastMatchPlayed, report, answer.matchReward));
        game.Press(Localize("ratings"), within: nameof(MatchEndedPopup));
        game.Pass(1);
        game.Picture($"older-ended-ratings-{language}");
        Assert.True(game.Shows<Stars>());
        Assert.Empty(game.CutTexts);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2500, 5)]
    [InlineData(9000, 10)]
    public void Fans_lift_the_hosts_as_they_fill_the_ground(int fans, int lead) =>
        Assert.Equal(lead, Supporter.GetAttendentPercent(fans, capacity: 5000));
}
