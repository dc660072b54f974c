using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Reports;
using Quendrix.Server.Tests.Model.Live;

namespace Quendrix.Game.Tests.Reports;

public sealed class MatchReportTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void A_match_that_is_over_is_told_in_six_tabs(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);

        MatchOpening.Open(MatchDataManager.Instance.LastMatchPlayed);
        game.WaitUntil(() => game.Shows<MatchReportNewPopup>());
        game.Pass(0.5f);
        foreach (var tab in new[] { "overview", "scorecard", "performance", "highlights", "top_performer" })
        {
            game.Press(Localize(tab), within: nameof(MatchReportNewPopup));
            game.Pass(0.5f);
            game.Picture($"report-{tab}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    [Theory]
    [InlineData(CompetitiveType.League, true)]
    [InlineData(CompetitiveType.AllianceLeague, false)] // Nobody knows who came.
    public void The_stadium_is_told_of_after_matches_that_sell_tickets(CompetitiveType competition, bool isTold)
    {
        using var game = TestGame.LoggedIn();
        var script = new ScriptedMatch(["1"], ["2"], UserManager.Instance.ClubData);
        var report = new MatchReportData { homeTeam = script.Home, awayTeam = script.Away };
        UIManager.inst!.Show(new MatchReportNewPopup(new MatchData { LeagueType = competition }, report, new MatchReward()));
        game.Pass(0.5f);
        Assert.Equal(isTold, game.Shows("Stadium"));
    }

    [Theory]
    [InlineData(1000, 9000, "sold_out")]
    [InlineData(800, 9000, "parking_cap")]
    [InlineData(100, 100, "attendance_low")]
    [InlineData(300, 300, "")]
    public void Whoever_stayed_away_had_a_reason(int fans, int wanted, string notice)
    {
        using var game = TestGame.LoggedIn();
        var club = new ClubData { StadiumCapacity = 1000, Ground = { [FacilityType.ParkingLot] = 1 } };
        var said = new MatchStadium(club, new MatchReward { Fans = fans, ActualFans = wanted }).All<Label>().Last().Text;

        Assert.Equal(notice.Length > 0 ? Localize(notice) : "", said);
    }
}
