using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Tests.Ui;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Server.Tests.Model.Live;

namespace Quendrix.Game.Tests.Reports;

public sealed class TopPerformersTests
{
    [Theory]
    [InlineData("English")]
    [InlineData("Thai")]
    public void The_best_and_the_second_best_have_room_on_their_cards(string language)
    {
        var script = new ScriptedMatch([], []);
        foreach (var player in script.Home.Squad.Players.Concat(script.Away.Squad.Players)) player.LastName = "Bezuidenhout";
        var report = new MatchReportData { homeTeam = script.Home, awayTeam = script.Away };
        var (home, away) = (script.Home.Squad.Batters, script.Away.Squad.Batters);
        foreach (var player in home.Take(3)) report.homeStats.PlayersStats[player] = Stats(runs: 40, balls: 30, conceded: 36);
        foreach (var player in away.Take(3)) report.awayStats.PlayersStats[player] = Stats(runs: 30, balls: 29, conceded: 37);
        // Two balls say nothing of how fast somebody scores.
        report.awayStats.PlayersStats[away[4]] = new LiveStats.PlayerStats { RunsScored = 12, BallBatted = 2 };

        MatchReportTopPerformer tab = null!;
        using var window = new UiWindow(() => tab = new MatchReportTopPerformer(report) { Place = Place.TopLeft(20, 20, 1380, 740) }, language);
        window.Pass(0.1f);
        window.Picture($"top-performers-{language}");

        Assert.Empty(window.CutTexts);
        foreach (var card in tab.All<MatchReportTopPerformerNode>())
        {
            Assert.All(card.All<Element>(), part => Assert.True(part.WorldRect.Y >= card.WorldRect.Y - 1, $"{part} is cut off."));
            Assert.Equal(3, card.All<ClubEmblem>().Count()); // One sees whose players came second.
        }
        Assert.Equal(["40", "30", "2", "1", "3", "2", "4", "3", "133.33", "103.45", "7.20", "7.40"],
            tab.All<Label>().Select(static label => label.Text).Where(static text => float.TryParse(text, out _)));
    }

    private static LiveStats.PlayerStats Stats(int runs, int balls, int conceded) => new()
    {
        RunsScored = runs, BallBatted = balls, Scored4 = runs / 10, Scored6 = runs / 10 - 1, WicketsTaken = runs / 10 - 2, RunsLost = conceded, BallBowled = 30,
    };
}
