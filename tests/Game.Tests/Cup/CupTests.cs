using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Cup;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Tests.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Server.Cup;

namespace Quendrix.Game.Tests.Cup;

public class CupTests
{
    [Fact]
    public void The_lobby_shows_the_cups_their_tables_and_the_way_to_a_match()
    {
        using var game = TestGame.LoggedIn();
        game.Press("Play now");
        game.WaitFor("1-hour cup");
        game.Pass(1);
        game.Picture("cup-lobby");

        game.Press("scoreboard", within: "1-hour cup");
        game.WaitFor("Refresh");
        game.Pass(0.5f);
        game.Picture("cup-table");
        game.Press("close");
        game.Pass(0.5f);

        game.Press("Play", within: "1-hour cup");
        game.WaitFor("Match ahead");
        game.Pass(0.5f);
        game.Picture("cup-warning");
        game.Press("Don't tell me again today");
        game.Press("Go on");
        game.WaitFor("See result");
        game.Pass(0.5f);
        game.Picture("cup-confirm");
        game.Press("See result");
        game.Pass(1);
        game.Picture("cup-matching");
        game.WaitFor("VS");
        game.Picture("cup-matched");
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        game.Pass(1.5f);
        game.Picture("cup-result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Pass(1);
        game.Picture("cup-report");
        Assert.True(game.Shows("Cups pay for the day's wins"));
        game.Press("close");
        game.Pass(3);
        game.Picture("cup-lobby-after");
    }

    [Fact]
    public void A_cup_match_can_be_watched_and_leads_back_to_the_cups()
    {
        using var game = TestGame.LoggedIn();
        WatchMatch(game);
        game.Picture("cup-live");

        game.Press("Skip");
        game.Press("Show result");
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        Assert.Equal(Page.Cup, IPageMenu.Current!.CurrentPage);
    }

    [Fact]
    public void A_cup_match_left_half_way_tells_how_it_ended()
    {
        using var game = TestGame.LoggedIn();
        WatchMatch(game);

        IPageMenu.Current!.OpenPage(Page.Home);
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.Pass(2);
        Assert.False(UIManager.inst!.HasActivePopup);
        Assert.Equal(Page.Home, IPageMenu.Current.CurrentPage);
    }

    [Fact]
    public void A_league_match_that_has_begun_meanwhile_follows_the_cup_match()
    {
        using var game = TestGame.LoggedIn();
        WatchMatch(game);
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time.AddMinutes(1) - DataManager.Instance.ServerTime);
        game.WaitUntil(static () => MatchDataManager.Instance.IsMatchLive);
        game.Press("Skip");
        game.Press("Show result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.WaitFor("League · ");
        Assert.Equal(Page.Live, IPageMenu.Current!.CurrentPage);
    }

    [Fact]
    public void A_long_pause_tears_nobody_out_of_a_match()
    {
        using var game = TestGame.LoggedIn();
        WatchMatch(game);
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(6));
        game.Stage.Pause(false);
        game.Pass(1);
        Assert.False(game.Shows("Restart"));
        game.Press("Skip");
        game.Press("Show result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.WaitFor("Restart");
    }

    [Fact]
    public void A_cup_match_that_was_on_when_the_game_ended_tells_its_result_next_time()
    {
        using var game = TestGame.LoggedIn();
        WatchMatch(game);
        using var next = game.StartAgain();
        next.PlayUntil(LoadSceneManager.HOME);
        IPageMenu.Current!.OpenPage(Page.Cup);
        next.WaitUntil(() => next.Shows("Victory!") || next.Shows("Defeat"), what: "the result");
        Assert.Single(File.ReadLines(Path.Combine(game.Folder, "analytics.txt")), static line => line.Contains("\"Play_Cup\"") && line.Contains("Hour(s) Cup"));
        next.Press("Match report");
        next.WaitFor("Scorecard");
        next.Press("close");
        next.Pass(2);
        Assert.False(UIManager.inst!.HasActivePopup);
    }

    [Fact]
    public void Cups_that_ended_while_the_computer_slept_tell_their_results_once()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        PlayMatch(game);
        game.Clock.Advance(TimeSpan.FromHours(8.1));
        game.WaitUntil(game.Shows<CupResultPopup>, what: "the result of the cup");
        game.Pass(3);
        game.Picture("cup-over");
        Assert.Single(UIManager.inst!.Popups.OfType<CupResultPopup>());
        game.Press(game.Shows("Done") ? "Done" : "Claim", within: nameof(CupResultPopup));
        game.Pass(6);
        Assert.False(UIManager.inst.HasActivePopup);
    }

    [Fact]
    public void The_result_of_a_cup_doesnt_fall_on_what_the_player_has_just_opened()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        PlayMatch(game);
        game.Clock.Advance(TimeSpan.FromHours(8.1));
        game.WaitUntil(() => game.Stage.First<CupResults>() is { IsOffering: true });
        game.Pass(0.5f);
        var opened = UIManager.inst!.Show(new MessagePopup("Cup", "The next match"));
        game.Pass(3);
        Assert.Same(opened, Assert.Single(UIManager.inst.Popups));
        opened.Dismiss();
        game.WaitUntil(game.Shows<CupResultPopup>);
    }

    [Fact]
    public void Who_has_won_a_cup_is_led_to_his_prize_when_he_comes_back()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("1-hour cup");
        game.OnServer(static work =>
        {
            var cup = work.Get<TimedCup>(work.All<TimedCup>().First(static cup => cup.Hours == 1).ID);
            cup.Clubs.RemoveRange(1, cup.Clubs.Count - 1);
            cup.Enter(UserManager.Instance.ClubData!.ID).Games = [.. Enumerable.Repeat(new CupGame(work.Now, IsWon: true, Runs: 200), 99)];
        });
        game.Clock.Advance(TimeSpan.FromHours(2));

        using var next = game.StartAgain();
        next.PlayUntil(LoadSceneManager.HOME);
        next.WaitUntil(() => NewsOfCups() is not null);
        IPageMenu.Current!.OpenPage(Page.Cup);
        next.WaitFor("You have won the cup!");
        next.Press("Claim", within: nameof(CupResultPopup));
        next.WaitUntil(() => NewsOfCups() is null);

        PageNews? NewsOfCups() => next.Stage.First<MainMenu>()!.NewsOf(Page.Cup);
    }

    [Fact]
    public void A_win_brings_the_emblem_to_a_reward_that_has_to_be_claimed_before_the_next_match()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        while (!game.Shows("Claim first")) PlayMatch(game);
        game.Pass(1);
        game.Picture("cup-earned");
        var money = UserManager.Instance.UserData!.money;

        game.Press("Claim", within: "CupDailyRewardsContent");
        game.WaitFor("One more win for");
        Assert.Equal(money + 50, UserManager.Instance.UserData.money);
        game.Pass(2);
        game.Picture("cup-next-reward");
        PlayMatch(game);
    }

    [Fact]
    public void A_cup_that_ends_while_the_manager_still_thinks_takes_no_match()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.WaitFor("See result");
        game.Clock.Advance(TimeSpan.FromHours(7.7));

        game.Press("See result");
        game.WaitFor("This cup is about to end");
        Assert.False(UIManager.inst!.HasActivePopup);
    }

    /// <summary>The server would still take it, and the squad would be missing in the league.</summary>
    [Fact]
    public void No_cup_match_begins_once_a_league_match_has_closed_the_cups()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.WaitFor("See result");
        game.GoToMatch(minutes: -6.5);
        game.Press("See result");
        game.Pass(4);
        Assert.False(UIManager.inst!.HasActivePopup);
        Assert.Equal(100, UserManager.Instance.SquadData.AverageCondition);
    }

    [Fact]
    public void A_connection_lost_after_the_draw_loses_no_match_and_plays_none_twice()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.Press("See result");
        game.Pass(1);
        game.StopServer();
        game.WaitFor("Connection lost");
        game.StartServer();
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        Assert.Equal(100, UserManager.Instance.SquadData.AverageCondition);

        PlayMatch(game);
        Assert.InRange(UserManager.Instance.SquadData.AverageCondition, 90, 99);
    }

    [Theory]
    [InlineData(16, true)]
    [InlineData(14, false)]
    public void Tired_players_may_play_while_they_can_stand(float condition, bool canPlay)
    {
        using var game = TestGame.LoggedIn();
        game.ChangeSquad((player, _) => player.Condition = condition);
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.WaitFor("Rest them");
        Assert.Equal(canPlay, game.Find<TextButton>("Play anyway").Interactable);
        Assert.Equal(canPlay, !game.Shows("too tired to play at all"));
        if (!canPlay) return;

        game.Press("Play anyway");
        game.Press("See result");
        game.WaitFor("Match report");
    }

    [Fact]
    public void Players_who_got_fit_meanwhile_keep_nobody_from_the_match()
    {
        using var game = TestGame.LoggedIn();
        game.ChangeSquad(static (player, index) => player.Condition = index == 0 ? 20 : 90);
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.WaitFor("Rest them");

        game.ChangeSquad(static (player, _) => player.Condition = 90);
        Assert.False(game.Shows("Play anyway"));
        game.Press("Go on");
        game.WaitFor("See result");
    }

    [Fact]
    public void The_lobby_tells_how_the_others_play_on()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.OnServer(static work =>
        {
            var club = work.Get<TimedCup>(work.All<TimedCup>().First(static cup => cup.Hours == 8).ID).Clubs[0];
            club.Games = [];
            for (var i = 0; i < 55; i++) club.Add(new CupGame(work.Now, IsWon: true, Runs: 150));
        });
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor("110");
    }

    [Fact]
    public void Cups_stay_on_the_screen_while_the_server_is_away()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.StopServer();
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor("Connection lost");
        Assert.True(game.Shows("8-hour cup"));
    }

    [Fact]
    public void The_own_club_stays_in_sight_in_a_long_table()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        PlayMatch(game);
        game.OnServer(static work =>
        {
            var cup = work.Get<TimedCup>(work.All<TimedCup>().First(static cup => cup.Hours == 8).ID);
            for (var i = 0; i < 14; i++)
                cup.Clubs.Add(new CupClub { ID = Guid.NewGuid(), Guest = cup.Clubs[0].Guest, Games = [new CupGame(cup.Start, IsWon: true, Runs: 150)] });
            cup.Clubs.Find(static club => club.Guest is null)!.Games = [new CupGame(cup.Start, IsWon: false, Runs: 1)];
        });

        game.Press("scoreboard", within: "8-hour cup");
        game.WaitFor("Refresh");
        game.Pass(0.5f);
        game.Picture("cup-table-long");
        Assert.Contains(UIManager.inst!.GetPopup<CupLeaderBoardPopup>()!.All<Label>(includeHidden: false),
            static label => label.Text == UserManager.Instance.ClubData!.Name);
    }

    /// <summary>Some balls of it.</summary>
    private static void WatchMatch(TestGame game)
    {
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.Press("Watch live");
        game.WaitUntil(() => IPageMenu.Current.CurrentPage == Page.Live, what: "the live page");
        game.Pass(5);
    }

    private static void PlayMatch(TestGame game)
    {
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        if (game.Shows("Match ahead")) game.Press("Go on");
        game.Press("See result");
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.Pass(2.5f);
    }
}
