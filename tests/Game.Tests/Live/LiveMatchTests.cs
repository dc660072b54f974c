using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Tests.Live;

/// <summary>The club's own match, as the server has played it, is watched while it lasts.</summary>
public sealed class LiveMatchTests
{
    private static MatchDataManager Fixtures => MatchDataManager.Instance;

    [Fact]
    public void Whoever_is_home_when_the_match_begins_sees_all_of_it()
    {
        using var game = TestGame.LoggedIn();
        var match = GoTo(game, -5);
        game.Pass(6);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Live);
        game.Pass(144);
        Assert.InRange(OversShown(game), 7.5, 11);

        game.Pass(440);
        game.WaitForReport();
        Assert.InRange(DataManager.Instance.ServerTime - DataManager.Instance.ClockOf(match).EndTime, TimeSpan.Zero, TimeSpan.FromSeconds(20));
        game.Pass(1);
        game.Press("close");
        game.WaitUntil(() => Fixtures.LastMatchPlayed.ID == match.ID);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Home);
    }

    [Fact]
    public void Whoever_comes_late_or_comes_back_sees_the_score_as_it_is()
    {
        using var game = TestGame.LoggedIn();
        GoTo(game, 75);
        game.WaitUntil(game.Shows<LiveMatchScoreBoard>);
        Assert.InRange(OversShown(game), 3.8, 6.2);

        using var again = game.StartAgain();
        again.Clock.Advance(TimeSpan.FromSeconds(75));
        again.PlayUntil(LoadSceneManager.HOME);
        again.WaitUntil(again.Shows<LiveMatchScoreBoard>);
        Assert.InRange(OversShown(again), 8, 13);
        again.Press("Highlights");
        again.Pass(0.5f);
        Assert.True(again.Shows<ReportHighlightsNode>(), "What happened before is told too.");

        // The machine slept.
        again.Clock.Advance(TimeSpan.FromMinutes(30));
        var woken = again.Stage.GameSeconds;
        again.WaitUntil(again.HasMatchEnded);
        Assert.InRange(again.Stage.GameSeconds - woken, 0, 20);
    }

    [Fact]
    public void A_match_goes_on_without_the_server()
    {
        using var game = TestGame.LoggedIn();
        GoTo(game, 560);
        game.WaitUntil(game.Shows<LiveMatchScoreBoard>);
        game.StopServer();
        game.WaitUntil(game.HasMatchEnded);
        game.Pass(1);
        game.Picture("live-no-server");
    }

    private static double OversShown(TestGame game) =>
        double.Parse(game.Find<LiveMatchScoreBoard>().First<BoardScore>()!.All<Label>().Last().Text.Split(' ')[0]);

    private static MatchData GoTo(TestGame game, double seconds)
    {
        game.WaitUntil(static () => Fixtures.NextMatch.ID != Guid.Empty);
        var match = Fixtures.NextMatch;
        game.Clock.Advance(match.Time - DataManager.Instance.ServerTime + TimeSpan.FromSeconds(seconds));
        return match;
    }
}
