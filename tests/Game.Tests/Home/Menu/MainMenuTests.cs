/*
 * Plays the home screen's main menu end to end: a test logs a game in, asks for pages by call,
 * pointer or key, lets game time pass and then reads where the menu stands. Some pages are current
 * as soon as OpenPage returns while League has to be waited for, so the tests mix plain asserts
 * with WaitUntil. The menu is reached through the static TopMenu.Instance, so a game must have its
 * home open before Menu is read.
 */
using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.Settings;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Tests.Home.Menu;

public class MainMenuTests
{
    /// <summary>
    /// Looked up at each use, so after a restart it yields the menu of whichever TopMenu is the
    /// instance then.
    /// </summary>
    private static MainMenu Menu => TopMenu.Instance!.Menu;

    [Fact]
    public void The_last_page_asked_for_opens_however_long_others_take()
    {
        using var game = TestGame.LoggedIn();
        Menu.OpenPage(Page.League);
        // League is still on its way when Squad is asked for, and its late arrival must not
        // replace the later choice.
        Menu.OpenPage(Page.Squad);
        game.Key(Key.Tab);
        Assert.Equal(Page.Squad, Menu.CurrentPage);

        // The same race again, but now Squad is already current, so asking for it has to call off
        // League without any change of page.
        Menu.OpenPage(Page.League);
        Menu.OpenPage(Page.Squad);
        game.Key(Key.Tab);
        Assert.Equal((Page.Squad, Page.Squad), (Menu.CurrentPage, Menu.LastSelectedPage));

        Menu.OpenPage(Page.League);
        // The selection moves at once and the current page follows when League is ready, so one is
        // asserted directly and the other waited for.
        Assert.Equal(Page.League, Menu.LastSelectedPage);
        game.WaitUntil(() => Menu.CurrentPage == Page.League);
        Menu.BackToPreviousPage();
        Assert.Equal(Page.Squad, Menu.CurrentPage);
    }

    [Fact]
    public void The_last_seconds_before_a_match_take_the_keys_too()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>("League table"));
        Menu.ShowCountdownToLiveMatchOverlay(2);
        game.Pass(0.5f);
        // Half a second into a countdown of two, Enter falls on the focused League button and must
        // do nothing.
        game.Key(Key.Enter);
        game.Pass(2);
        Assert.Equal(Page.Home, Menu.CurrentPage);
        // After 2.5 seconds the countdown is over. The same key on the same button now works,
        // which shows that the focus was kept and only the countdown held the first one back.
        game.Key(Key.Enter);
        game.WaitUntil(static () => Menu.CurrentPage == Page.League);
    }

    [Fact]
    public void The_menu_leads_to_the_games_own_manual()
    {
        using var game = TestGame.LoggedIn();
        TopMenu.Instance!.Menu.ShowMainMenu();
        game.Pass(1);
        game.Press("Help", within: "MenuPanel");
        game.WaitFor("What the club owns");
        game.Pass(1);
        game.Picture("menu-manual");
        game.Press("about_squad");
        game.WaitFor("Eleven players take the field.");
        Assert.Empty(game.CutTexts);
    }

    [Fact]
    public void Pages_and_popups_that_come_and_go_leave_nothing_behind()
    {
        using var game = TestGame.LoggedIn();
        Visit();
        // The round before this one is thrown away, since a first opening may build things that
        // are kept. This second round is the measure that the twenty-third has to match in all
        // three counts.
        var first = Visit();
        for (var i = 0; i < 20; i++) Visit();
        Assert.Equal(first, Visit());

        (int Nodes, int Tweens, int Pictures) Visit()
        {
            // Home comes last so that the counts are taken on the same page in each round.
            foreach (var page in new[] { Page.Option, Page.Squad, Page.Home })
            {
                Menu.OpenPage(page);
                game.Pass(0.5f);
                game.Snapshot().Dispose();
            }
            var popup = UIManager.inst!.Show(new CreditsPopup());
            game.Pass(0.5f);
            popup.Deactivate();
            game.Pass(0.5f);
            return (game.Stage.Nodes().Count(), game.Stage.Tweens.Count, game.Stage.Picture.Kept.Count);
        }
    }

    [Fact]
    public void Arrow_keys_lead_through_the_menu()
    {
        using var game = TestGame.LoggedIn();
        game.Press("menu");
        foreach (var key in new[] { Key.Down, Key.Down, Key.Right, Key.Right, Key.Up, Key.Left, Key.Enter }) game.Key(key);
        Assert.Equal(Page.Squad, Menu.CurrentPage);
    }

    [Fact]
    public void The_alliance_page_is_about_a_squad_of_its_own()
    {
        using var game = TestGame.LoggedIn();
        // Assert.Same compares references: both properties give one object until the alliance page
        // opens, and an equal copy would not do.
        Assert.Same(UserManager.Instance.SquadManager, UserManager.Instance.CurrentSquadManager);
        Menu.OpenPage(Page.Alliance);
        Assert.Same(UserManager.Instance.AllianceSquadManager, UserManager.Instance.CurrentSquadManager);
    }

    [Fact]
    public void Unsaved_changes_are_asked_about_before_their_page_closes()
    {
        using var game = TestGame.LoggedIn();
        Menu.OpenPage(Page.Squad);
        Action? leave = null;
        // The hook is handed the step that would leave the page. Keeping that step instead of
        // running it holds the menu on Squad until the test calls it.
        Menu.StayOnPage = go => leave = go;
        game.Press("menu");
        game.Press(Page.Cup, within: "MenuPanel");
        Assert.Equal(Page.Squad, Menu.CurrentPage);
        leave!();
        Assert.Equal(Page.Cup, Menu.CurrentPage);
        // The test never takes the hook away, yet this page opens at once: the hook must not
        // outlast the page it was set for.
        Menu.OpenPage(Page.Club);
        Assert.Equal(Page.Club, Menu.CurrentPage);
    }

    [Fact]
    public void The_end_of_a_season_leads_home_and_closes_four_pages()
    {
        using var before = TestGame.LoggedIn();
        Menu.OpenPage(Page.League);
        before.WaitUntil(() => Menu.CurrentPage == Page.League);
        NetworkController.Instance.DebugStopSeason();
        // Asked for after the season has stopped, Squad must not be where the menu ends up; it has
        // to settle at Home.
        Menu.OpenPage(Page.Squad);
        before.WaitUntil(() => Menu.CurrentPage == Page.Home);

        // Goes on from the stopped game. Both games live to the end of the test, where the newer
        // one is disposed of first.
        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(() => UserManager.Instance.SeasonStatus == UserSeasonStatus.OffSeasonLeague);
        foreach (var page in new[] { Page.League, Page.Transfer, Page.Fixtures, Page.Finance })
        {
            Menu.OpenPage(page);
            game.WaitFor("opens when the season begins");
            Assert.Equal((Page.Home, false), (Menu.CurrentPage, Menu.IsPageButtonInteractable(page)));
            // Ends the message and gives it time to go, or the next round's WaitFor could be met
            // by the text of this one.
            Menu.StopShowBackdropPopup();
            game.Pass(0.5f);
        }
        game.Press("menu");
        game.Picture("menu-off-season");
        game.Press(Page.Squad, within: "MenuPanel");
        Assert.Equal(Page.Squad, Menu.CurrentPage);
    }

    [Theory]
    [InlineData(Page.League, Page.League)]
    [InlineData(Page.Squad, Page.Home)]
    public void Who_reads_about_the_season_may_stay_when_it_ends(string page, string then)
    {
        using var game = new HomeGame();
        game.OpenHome();
        Menu.OpenPage(page);
        game.WaitUntil(() => Menu.CurrentPage == page);

        // The status is changed and checked by hand, so that the season ends while the page under
        // test is open.
        game.Status = LeagueStatus.LeagueEnding;
        UserManager.Instance.CheckLeagueStatusChanged();
        game.WaitFor("The season has changed");
        Assert.Equal(then, Menu.CurrentPage);
    }

    [Fact]
    public void The_menu_opens_and_closes_by_pointer_and_keys()
    {
        using var game = TestGame.LoggedIn();
        game.Press("menu");
        Assert.True(Menu.IsMainMenuShown);
        game.Press(1500, 800);
        // Fails if either part is true, so the menu must both report itself closed and be gone
        // from the screen.
        Assert.False(Menu.IsMainMenuShown || game.Shows(Localize(Page.Squad)));

        game.Grab(5, 600);
        game.Hover(300, 620);
        Assert.True(Menu.IsDragging);
        game.Release();
        Assert.True(Menu.IsMainMenuShown);
        // The drag back to x 60 starts on the Squad button itself. Its release must close the menu
        // without counting as a press, so the page stays Home.
        game.Grab("squad");
        game.Hover(60, 300);
        game.Release();
        Assert.Equal((false, Page.Home), (Menu.IsMainMenuShown, Menu.CurrentPage));

        Menu.DisableMenu = true;
        game.Press("menu");
        Assert.False(Menu.IsMainMenuShown);
        Menu.DisableMenu = false;

        game.Press("menu");
        game.Key(Key.Escape);
        Assert.False(Menu.IsMainMenuShown || game.Shows("Quit"));
        game.Press("menu");
        game.Key(Key.Tab);
        game.Key(Key.Tab);
        game.Picture("menu-focus");
        game.Key(Key.Enter);
        Assert.Equal((false, Page.Squad), (Menu.IsMainMenuShown, Menu.CurrentPage));
    }

    [Fact]
    public void Escape_leads_back_step_by_step_and_asks_about_quitting_only_at_home()
    {
        using var game = TestGame.LoggedIn();
        Menu.OpenPage(Page.League, "league_matches");
        game.WaitUntil(() => Menu.CurrentPage == Page.League);
        game.Pass(0.5f);
        game.Picture("league-matches");
        // The first Escape leaves only the matches within League, the second leaves League, and
        // the third, with no page left to go back to, brings up the question.
        game.Key(Key.Escape);
        game.Pass(0.5f);
        Assert.Equal(Page.League, Menu.CurrentPage);
        game.Key(Key.Escape);
        game.WaitUntil(() => Menu.CurrentPage == Page.Home);
        Assert.False(game.Shows<QuitConfirmationPopup>());
        game.Key(Key.Escape);
        Assert.True(game.Shows<QuitConfirmationPopup>());
    }

    /// <summary>Whoever comes to a page again has gone back to it.</summary>
    [Theory]
    [InlineData("squad training club", "training squad home")]
    [InlineData("squad training club training", "squad home")]
    [InlineData("squad home club", "home")]
    public void Escape_leads_back_page_by_page(string there, string back)
    {
        using var game = TestGame.LoggedIn();
        // For "squad training club training" the second visit to training drops club and the first
        // training from the way back, which leaves home and squad: Escape gives squad, then home.
        foreach (var page in there.Split(' ')) Menu.OpenPage(page);
        foreach (var page in back.Split(' '))
        {
            game.Key(Key.Escape);
            Assert.Equal(page, Menu.CurrentPage);
        }
    }

    [Fact]
    public void A_message_stays_for_a_moment_unless_something_cuts_it_short()
    {
        using var game = TestGame.LoggedIn();
        var told = new List<string>();
        Menu.ShowBackDropPopup("First", () => told.Add("first"));
        game.Pass(1);
        // Replaces First after one second, and the callback of First is dropped with it.
        Menu.ShowBackDropPopup("Second", () => told.Add("second"));
        game.Pass(1);
        Assert.True(game.Shows("Second"));
        game.Press("menu");
        game.Pass(1);
        Assert.Equal(["second"], told);
        Assert.False(game.Shows("Second"));

        Menu.ShowBackDropPopup("Third", () => told.Add("third"));
        // Opening a page drops Third together with its callback, so the list is still the same two
        // seconds later.
        Menu.OpenPage(Page.Squad);
        game.Pass(2);
        Assert.Equal(["second"], told);
    }

    [Fact]
    public void A_page_at_rest_is_drawn_for_the_clock_only()
    {
        using var game = TestGame.LoggedIn();
        game.Press("menu");
        game.Press(Page.Squad, within: "MenuPanel");
        game.Pass(2);
        var drawings = 0;
        for (var frame = 0; frame < 120; frame++)
        {
            game.Frames(1);
            // Only a stale picture is drawn, so the count is of frames that needed it; 6 of 120
            // allows one in twenty.
            if (!game.Stage.Picture.IsStale) continue;
            game.Snapshot().Dispose();
            drawings++;
        }
        Assert.InRange(drawings, 0, 6);
    }

    [Fact]
    public void Visits_are_written_down_with_who_asked_for_them()
    {
        using var game = TestGame.LoggedIn();
        game.Press("menu");
        game.Press(Page.ClubShop, within: "MenuPanel");
        var lines = File.ReadAllLines(Path.Combine(game.Folder, "analytics.txt"));
        // The order counts: the visit is the last line but one and the shop's own record the last,
        // so anything logged after them breaks the test.
        Assert.Contains("\"First_ScreenVisit\",\"screenName\":\"club_shop\"", lines[^2]);
        Assert.Contains("\"Open_Store_Page\",\"route\":\"SideMenu\"", lines[^1]);
    }

    [Fact]
    public void A_match_opens_from_whatever_page_and_closes_all_others()
    {
        using var game = TestGame.LoggedIn();
        // The next match has an empty ID until the schedule is there, and its time is needed
        // below.
        game.WaitUntil(() => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Press("menu");
        Assert.False(game.Shows(Localize(Page.Live)));
        game.Press(Page.Training, within: "MenuPanel");
        UIManager.inst!.Show(new CreditsPopup());
        // Leaves four seconds to the match: if it starts at 20:00 and the server says 12:00, the
        // clock moves on by 7:59:56. The five seconds passed further down then run beyond its
        // start.
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time - DataManager.Instance.ServerTime - TimeSpan.FromSeconds(4));
        game.WaitFor(Localize("countdown_to_live_match"));
        Assert.Equal(Page.Training, Menu.CurrentPage);
        game.Pass(5);
        Assert.Equal((Page.Live, false), (Menu.CurrentPage, UIManager.inst.HasActivePopup));

        game.Press("menu");
        game.Picture("menu-live");
        // During the match Cup only tells when it opens again, and the menu stays on Live.
        game.Press(Page.Cup, within: "MenuPanel");
        Assert.Equal((true, Page.Live), (game.Shows("This page opens again at "), Menu.CurrentPage));
    }
}
