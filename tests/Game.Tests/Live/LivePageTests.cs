using System.Text.RegularExpressions;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Live;
using Quendrix.Game.Reports;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Live;

/// <summary>A match is watched ball by ball.</summary>
public sealed class LivePageTests
{
    [Fact]
    public void A_match_is_watched_to_its_end()
    {
        using var game = TestGame.LoggedIn();
        ScriptedShow.Watch(["1 4 . 2 6 0", "0 c 0 1 wd+1 0", "b 0 0 3 6 1"], ["0 4 4 r1 0 0", "6 6 6"]);
        game.WaitFor("AWA won the toss and chose to bowl");
        Assert.Empty(Balls(game));
        game.WaitFor("13/0");
        Assert.Equal(3, game.Find<LiveMatchScoreBoard>().All<CreaseLine>(includeHidden: false).Count(line => IsNumbered(line)));
        game.Pass(0.4f);
        Assert.Equal(1.2f, Balls(game)[^1].Scale.X / Balls(game)[^2].Scale.X, 0.01f);
        game.Press("Scorecard");
        Assert.True(game.Shows($"{UserManager.Instance.ClubData!.Name[0]} PLAYER11"), "All eleven stand on the card from the first ball.");
        game.Picture("live-scorecard");
        game.Press("Highlights");
        game.WaitFor("Target");
        game.Picture("live-highlights");
        game.Press("Match");
        game.Press("Formations");
        game.Pass(1.5f);
        game.Picture("live-formations");
        game.Press("close");
        game.WaitFor("21/1");
        game.Picture("live-match");

        game.WaitUntil(game.Shows<MatchReportNewPopup>);
        game.Pass(1);
        game.Picture("live-end");
        Assert.True(game.Shows("Away won by 9 wickets (111 balls left)"));
        Assert.True(game.Shows("This match brought no rewards."));
        game.Press("close");
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Home);
    }

    [Fact]
    public void The_result_waits_for_who_is_just_writing()
    {
        using var game = TestGame.LoggedIn();
        ScriptedShow.Watch(["1"], ["0 0"]);
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Live);
        var field = game.Find<MainMenu>().Add(new InputField());
        game.Frames(2);
        field.Focus();
        for (var i = 0; i < 40; i++)
        {
            game.Stage.Keyboard.Type("a");
            game.Pass(1);
        }
        Assert.Equal(40, field.Text.Length);
        Assert.False(game.Shows<MatchWonPopup>());
        game.Pass(4);
        Assert.True(game.Shows<MatchWonPopup>());
    }

    [Fact]
    public void A_victory_is_celebrated_before_the_report()
    {
        using var game = TestGame.LoggedIn();
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"]);
        game.WaitUntil(game.Shows<MatchWonPopup>);
        game.Pass(1);
        game.Picture("live-won");
        Assert.False(game.Shows<MatchReportNewPopup>());
        game.Press("Match report");
        game.WaitUntil(game.Shows<MatchReportNewPopup>);
    }

    [Fact]
    public void Whoever_is_in_a_hurry_skips_to_the_result()
    {
        using var game = TestGame.LoggedIn();
        var hasEnded = false;
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"], () => hasEnded = true);
        game.Pass(2);
        game.Press("Skip");
        game.Press("Keep watching");
        game.Pass(2);
        Assert.False(hasEnded);
        game.Press("Skip");
        // As the countdown to a match of the club does.
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
        game.Pass(1);
        game.Press("Skip");
        game.Press("Show result");
        game.Pass(1);
        Assert.True(hasEnded);
    }

    [Fact]
    public void A_match_that_cannot_be_shown_keeps_nobody()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Live);
        game.WaitFor("This match can't be shown right now.");
        game.Press("OK");
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Home);
    }

    /// <summary>The last seconds before a match close all popups. The player asked for none of what would follow them.</summary>
    [Theory]
    [InlineData("0 0 0 0 0 0")]
    [InlineData("6 6 6")]
    public void The_clubs_match_is_seen_though_the_result_of_another_is_still_open(string chase)
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        ScriptedShow.Watch(["1 4 . 2 6 0"], [chase]);
        game.WaitUntil(game.HasMatchEnded);
        game.GoToMatch(minutes: -0.15);
        game.Pass(14);
        Assert.Equal((Page.Live, false), (IPageMenu.Current!.CurrentPage, UIManager.inst!.HasActivePopup));
        Assert.Contains(MatchDataManager.Instance.LiveMatch.HomeClub.Name!.Split(' ')[^1][..3].ToUpperInvariant(), game.Reading);
        Assert.False(game.Shows("AWA"));
    }

    [Fact]
    public void A_question_about_a_match_ends_with_it()
    {
        using var game = TestGame.LoggedIn();
        ScriptedShow.Watch(["1 4"], ["0"]);
        game.Pass(1);
        game.Press("Skip");
        game.Pass(1);
        Assert.True(game.Shows("Show result"));
        game.WaitUntil(game.Shows<MatchWonPopup>);
        game.Pass(0.5f);
        Assert.False(game.Shows("Show result"));
    }

    [Fact]
    public void Back_leads_past_a_match_that_is_over()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Squad);
        ScriptedShow.Watch(["1"], ["0"], static () => IPageMenu.Current!.OpenPage(Page.Cup));
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Cup);
        game.Key(Key.Escape);
        Assert.Equal(Page.Squad, IPageMenu.Current!.CurrentPage);
    }

    private static BallToken[] Balls(TestGame game) => [.. game.Find<LiveMatchScoreBar>().All<BallToken>(includeHidden: false)];

    /// <summary>The script names its players by their numbers, as "7 A PLAYER7".</summary>
    private static bool IsNumbered(CreaseLine line) => Regex.IsMatch(line.First<FlipLabel>()!.ShownText, @"^(\d+) \w PLAYER\1$");
}
