using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Finance;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.Settings;
using Quendrix.Game.Net;
using Quendrix.Game.Notifications;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Rewards;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Tests.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Home;

/// <summary>What comes by itself takes away nothing that the player has begun.</summary>
public sealed class InterruptionTests
{
    private const string NewDay = "A new day has started";

    private static SquadManager Manager => UserManager.Instance.SquadManager;

    private static IPageMenu Menu => IPageMenu.Current!;

    [Fact]
    public void Midnight_waits_until_the_squad_is_saved()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Squad);
        SwapBatters();
        GoToMidnight(game);
        Assert.True(game.Shows("Unsaved changes") && !game.Shows(NewDay));
        game.Press("Save");
        game.WaitFor(NewDay);
    }

    [Fact]
    public void A_press_that_was_meant_for_the_page_doesnt_answer_what_comes_just_then()
    {
        using var game = TestGame.LoggedIn();
        Tell();
        game.Press("OK");
        Tell();
        game.Pass(0.1f);
        game.Stage.Pointer.Press();
        game.Release();
        Assert.True(game.Shows("News"));
        game.Press("OK");
        Assert.False(game.Shows("News"));

        static void Tell() => UIManager.inst!.Interrupt(new MessagePopup("News", "Somebody has done something."));
    }

    [Fact]
    public void Midnight_and_a_long_pause_wait_for_half_a_message()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new EditPlayerPopup(UserManager.Instance.SquadData.Players[0]));
        game.Pass(0.5f);
        var name = game.Find<EditPlayerPopup>().First<InputField>()!;
        name.Text = "Halfwritte";
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(10));
        game.Stage.Pause(false);
        GoToMidnight(game);
        Assert.False(game.Shows("Restart"));
        Assert.Equal("Halfwritte", name.Text);
        game.Find<EditPlayerPopup>().Dismiss();
        game.WaitFor("Restart");
    }

    [Fact]
    public void Midnight_waits_until_who_puts_a_training_together_has_seen_what_it_brings()
    {
        using var game = TrainingGame.Open();
        game.Press("Choose players");
        game.Press("Everybody");
        game.Press("Done");
        GoToMidnight(game);
        Assert.False(game.Shows(NewDay));
        game.Press("Choose drills");
        game.Drag("Run and Throw", onto: "slot 1");
        game.Press("Done");
        game.Press("Overview", within: "TrainingMainContent");
        game.Press("Start training");
        game.Press("skip");
        game.WaitFor("Training report");
        Assert.False(game.Shows(NewDay));
        Menu.OpenPage(Page.Home);
        game.WaitFor(NewDay);
    }

    /// <summary>He has closed his laptop over the message.</summary>
    [Fact]
    public void Who_comes_back_reads_what_he_has_won_before_the_game_starts_anew()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new TournamentRewardPopup(new TournamentRewardData { Place = 2, TokenPrice = 5 }));
        game.Pass(1);
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(10));
        game.Stage.Pause(false);
        GoToMidnight(game);
        Assert.False(game.Shows("Restart"));
        game.Press("OK");
        game.WaitFor("Restart");
    }

    /// <summary>Many things are asked for in two steps: whether the club is free, then what he wants.</summary>
    [Fact]
    public void What_the_player_has_just_pressed_is_done_before_a_new_day_begins()
    {
        using var game = TestGame.LoggedIn();
        var isDone = false;
        UserManager.Instance.WhenClubIsFree(() => NetworkController.Instance.GetFinancialRecords().WithLoader().Then(_ => isDone = true));
        game.Clock.Advance(DataManager.Instance.TimeUntilEndOfDay + TimeSpan.FromSeconds(5));
        game.WaitFor(NewDay);
        Assert.True(isDone);
    }

    /// <summary>They arrive while he writes, and the server doesn't repeat them.</summary>
    [Fact]
    public void What_an_alliance_has_decided_is_read_before_a_new_day_begins()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.OnServer(work => work.Add(own, new Server.Alliance.MembershipNews { RemovedFrom = "Late Cut", DeclinedBy = "Monsoon XI" }));
        var field = game.Find<MainMenu>().Add(new InputField { Text = "Halfwritte" });
        game.Frames(2);
        game.Stage.Keyboard.Focus(field);
        UserManager.Instance.RefreshUpdateClubAllianceData();
        game.WaitForAnswers();
        GoToMidnight(game);
        Assert.False(game.Shows("Late Cut") || game.Shows(NewDay));
        field.Destroy();
        foreach (var alliance in new[] { "Late Cut", "Monsoon XI" })
        {
            game.WaitFor(alliance);
            game.Pass(1);
            Assert.False(game.Shows(NewDay));
            game.Press("OK");
        }
        game.WaitFor(NewDay);
    }

    /// <summary>All pages are made anew then, and he may not come home that day.</summary>
    [Fact]
    public void Who_has_changed_the_language_hears_on_any_page_what_is_new()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Option);
        LocalizationManager.Instance.SetLanguage("TH");
        LocalizationManager.Instance.SetLanguage("EN");
        Open(game, Page.Club);
        game.WaitUntil(static () => UIManager.inst!.IsGoodMoment());
    }

    /// <summary>He may be away then, and nobody tells him again.</summary>
    [Fact]
    public void Prizes_and_decisions_outlast_the_beginning_of_a_match()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        UIManager.inst!.Show(new MessagePopup("Removed", "Your alliance has parted with you.") { IsToldOnce = true });
        UIManager.inst.Show(new MessagePopup("Captain", "Another one leads you.") { IsToldOnce = true });
        UIManager.inst.Show(new TournamentRewardPopup(new TournamentRewardData { Place = 2, TokenPrice = 5 }));
        game.Pass(0.5f);
        game.GoToMatch(minutes: -0.06);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        game.Pass(5);
        game.Picture("match-begins-over-a-prize");
        for (var i = 0; i < 3; i++) game.Press("OK");
        game.Pass(1);
        Assert.Empty(UIManager.inst.Popups);
    }

    /// <summary>He was away when a match began. Now its report covers them, and leads him on.</summary>
    [Fact]
    public void Who_goes_to_another_ground_from_a_report_still_reads_the_news_below_it()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        UIManager.inst!.Show(new MessagePopup("Removed", "Your alliance has parted with you.") { IsToldOnce = true });
        IClubComparison.Compare(MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID).ID);
        game.WaitFor("Visit ground");
        game.Press("Visit ground");
        game.WaitUntil(static () => Menu.CurrentPage == Page.VisitGround);
        Assert.True(game.Shows("has parted with you"));
    }

    [Fact]
    public void Who_goes_to_earn_tokens_still_reads_the_news_below_the_shop()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Interrupt(new MessagePopup("Removed", "Your alliance has parted with you.") { IsToldOnce = true });
        Purse.GetMore(UIManager.IconType.Token);
        game.Press(Localize("free_tokens"));
        game.Press("Go", within: Page.Cup);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Cup && UIManager.inst!.Popups.Count() == 1);
        Assert.True(game.Shows("has parted with you"));
    }

    /// <summary>On a page it can be anywhere, with the caret in it or not.</summary>
    [Fact]
    public void Nothing_takes_the_letters_of_who_writes()
    {
        using var game = TestGame.LoggedIn();
        game.ComeHome();
        game.WaitUntil(static () => UIManager.inst!.IsGoodMoment());
        var field = game.Find<MainMenu>().Add(new InputField { Name = "message" });
        game.Frames(2);
        game.Stage.Keyboard.Focus(field);
        Assert.False(UIManager.inst!.IsGoodMoment());
        field.Text = "Halfwritte";
        game.Stage.Keyboard.Focus(null);
        GoToMidnight(game);
        Assert.False(game.Shows(NewDay));
        field.Text = "";
        game.WaitFor(NewDay);
    }

    /// <summary>As after a match, when nobody could save them.</summary>
    [Fact]
    public void What_waits_on_a_page_that_was_left_holds_no_new_day_back_and_outlasts_it()
    {
        using var game = TestGame.LoggedIn();
        var wanted = SwapBatters();
        GoToMidnight(game);
        game.WaitFor(NewDay);
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(wanted, Manager.ManipulateSquadData.Batters);
        Assert.NotEqual(wanted, Manager.SquadData.Batters);
        Open(game, Page.Squad);
        game.Press("Save");
        game.WaitFor("Your changes are saved.");
        Assert.Equal(wanted, Manager.SquadData.Batters);
    }

    [Fact]
    public void Kept_changes_that_nobody_can_read_any_more_keep_nobody_out_of_his_club()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Services.Preferences.Set($"UnsavedSquad{Manager.CompetitiveType}", "{\"Edited\":5}");
        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        Assert.False(Manager.IsDataChanged);
    }

    [Fact]
    public void Prices_that_were_kept_for_another_club_are_not_those_of_this_one()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Services.Preferences.Set("UnsavedPrices", $"{Guid.NewGuid()} 45 0");
        Open(game, Page.Finance);
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.Pass(1);
        Assert.False(game.Shows("45"));
        Assert.Null(Menu.StayOnPage);
    }

    [Theory]
    [InlineData("Save", 21)]
    [InlineData("Don't save", 20)]
    public void The_window_asks_for_unsaved_prices(string answer, int price)
    {
        using var game = TestGame.LoggedIn();
        SwapBatters();
        Open(game, Page.Finance);
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.Pass(1);
        game.Press("plus", within: "ticket_price");
        game.Stage.CloseWindow();
        game.WaitFor("Save your prices?");
        game.Press(answer);
        game.WaitFor("Save your squad?");
        Assert.False(game.Stage.IsQuitting);
        game.Press("Don't save");
        game.WaitUntil(() => game.Stage.IsQuitting);
        Assert.Equal(price, UserManager.Instance.ClubData!.TicketPrice[Model.Account.CompetitiveType.League]);
    }

    [Fact]
    public void The_window_asks_for_unsaved_changes_on_any_page()
    {
        using var game = TestGame.LoggedIn();
        SwapBatters();
        game.WaitForAnswers();
        game.Stage.CloseWindow();
        game.WaitFor("Save your squad?");
        Assert.False(game.Stage.IsQuitting);
        game.Press("Don't save");
        game.WaitUntil(() => game.Stage.IsQuitting);
    }

    [Fact]
    public void A_double_click_that_leads_away_from_changed_prices_asks_for_them_once()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Finance);
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.Pass(1);
        game.Press("plus", within: "ticket_price");
        game.DoubleClick(game.Find<Engine.Layout.Element>("bar_alliance"));
        game.Press("Don't save");
        game.WaitUntil(static () => Menu.CurrentPage == Page.Alliance);
        game.Pass(1);
        Assert.Empty(UIManager.inst!.Popups);
    }

    /// <summary>Nobody would see the question.</summary>
    [Fact]
    public void A_minimised_game_with_unsaved_changes_can_be_closed_and_has_them_when_it_starts_again()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Squad);
        SwapBatters();
        var wanted = Manager.ManipulateSquadData.Batters;
        game.WaitForAnswers();
        game.Stage.Pause(true);
        game.Stage.CloseWindow();
        Assert.True(game.Stage.IsQuitting);
        using var next = game.StartAgain();
        next.PlayUntil(LoadSceneManager.HOME);
        Assert.True(Manager.IsDataChanged);
        Assert.Equal(wanted, Manager.ManipulateSquadData.Batters);
    }

    [Fact]
    public void A_match_that_begins_leaves_typed_names_and_prices_as_they_are()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Finance);
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.Pass(1);
        game.Press("plus", within: "ticket_price");
        UIManager.inst!.Show(new EditPlayerPopup(UserManager.Instance.SquadData.Players[0]));
        game.Pass(0.5f);
        game.Find<EditPlayerPopup>().First<InputField>()!.Text = "Halfwritte";
        game.GoToMatch(minutes: -0.06);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        game.Pass(1);
        game.Picture("match-begins-over-a-name");
        Assert.Equal("Halfwritte", game.Find<EditPlayerPopup>().First<InputField>()!.Text);
        game.Find<EditPlayerPopup>().Dismiss();

        game.Clock.Advance(DataManager.Instance.ClockOf(MatchDataManager.Instance.LiveMatch).EndTime - DataManager.Instance.ServerTime);
        MatchDataManager.Instance.LeaveLiveMatch();
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.WaitUntil(static () => Menu.CurrentPage == Page.Finance);
        game.WaitFor("Unsaved changes");
    }

    /// <summary>Nothing was counted down then.</summary>
    [Fact]
    public void Who_wakes_his_machine_during_a_match_finds_only_what_he_was_writing_over_it()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        UIManager.inst!.Show(new EditPlayerPopup(UserManager.Instance.SquadData.Players[0]));
        UIManager.inst.Show(new CreditsPopup());
        game.Pass(0.5f);
        game.GoToMatch(minutes: 3);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        game.Pass(1);
        Assert.IsType<EditPlayerPopup>(Assert.Single(UIManager.inst.Popups));
        UIManager.inst.Show(new CreditsPopup());
        game.Pass(5);
        Assert.True(game.Shows<CreditsPopup>());
    }

    [Fact]
    public void Who_follows_a_reminder_takes_along_what_he_was_writing()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new EditPlayerPopup(UserManager.Instance.SquadData.Players[0]));
        game.Pass(0.5f);
        game.Find<EditPlayerPopup>().First<InputField>()!.Text = "Halfwritte";
        LocalNotificationManager.Instance.Open(LocalNotificationType.CupQuitWithoutPlayToday);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Cup);
        Assert.Equal("Halfwritte", game.Find<EditPlayerPopup>().First<InputField>()!.Text);
    }

    /// <summary>He closes the laptop while he watches it, and opens it the next day.</summary>
    [Fact]
    public void Who_sleeps_over_his_clubs_match_reads_its_result_before_the_game_starts_anew()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.GoToMatch(minutes: 3);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        game.Pass(4);
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromHours(20));
        game.Stage.Pause(false);
        game.WaitFor("Match report");
        Assert.False(game.Shows("Restart"));
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.WaitFor("Restart");
    }

    [Fact]
    public void An_open_list_closes_before_a_match_and_its_form_stays()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        UIManager.inst!.Show(new ClubDetailPopup());
        game.Pass(0.5f);
        var countries = game.Find<CountryDropdown>();
        game.Press(nameof(CountryDropdown));
        Assert.True(countries.IsOpen);
        game.GoToMatch(minutes: -0.06);
        Assert.False(countries.IsOpen);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        Assert.True(game.Shows<ClubDetailPopup>());
    }

    /// <summary>Nobody could ask him when the match began, and after it he thinks of something else.</summary>
    [Fact]
    public void Prices_that_a_match_has_interrupted_outlast_the_game_until_they_are_settled()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        OpenPrices(game);
        game.Press("plus", within: "ticket_price");
        game.GoToMatch(minutes: 0.1);
        game.WaitUntil(static () => Menu.CurrentPage == Page.Live);
        using var next = game.StartAgain();
        next.PlayUntil(LoadSceneManager.HOME);
        MatchDataManager.Instance.LeaveLiveMatch();
        OpenPrices(next);
        Assert.True(next.Shows("Unsaved changes"));
        Assert.Equal(21, next.Find<Stepper>().Value);
        next.Press("Cancel");
        using var last = next.StartAgain();
        last.PlayUntil(LoadSceneManager.HOME);
        MatchDataManager.Instance.LeaveLiveMatch();
        OpenPrices(last);
        Assert.False(last.Shows("Unsaved changes"));
    }

    /// <summary>Else a tired team would play in the cups without a warning.</summary>
    [Fact]
    public void Who_sleeps_over_a_match_knows_how_tired_his_players_are_and_who_has_recovered()
    {
        using var game = TestGame.LoggedIn();
        game.ChangeTeam(static (player, index) =>
        {
            if (index == 0) (player.InjuryID, player.RecoveryRemain, player.injuryRecoveryDate) = (1, 1, DataManager.Instance.ServerTime.AddHours(1));
        });
        var (injured, match) = (UserManager.Instance.SquadData.LineUpAndSubstitutes.First().ID, MatchDataManager.Instance.NextMatch);
        Assert.Equal(100, UserManager.Instance.SquadData.AverageCondition);
        game.Clock.Advance(DataManager.Instance.ClockOf(match).EndTime - DataManager.Instance.ServerTime + TimeSpan.FromMinutes(1));
        game.WaitUntil(static () => UserManager.Instance.SquadData.AverageCondition < 95);
        Assert.Equal(1, UserManager.Instance.SquadData.GetPlayerData(injured)!.InjuryID);
        game.Clock.Advance(TimeSpan.FromMinutes(40));
        game.WaitUntil(() => UserManager.Instance.SquadData.GetPlayerData(injured)!.InjuryID == 0);
    }

    [Fact]
    public void A_locked_squad_says_so()
    {
        using var game = TestGame.LoggedIn();
        Open(game, Page.Squad);
        game.GoToMatch(minutes: -2.1);
        Assert.True(game.Shows("Everything is saved"));
        game.GoToMatch(minutes: -1.9);
        game.Picture("squad-locked");
        Assert.True(game.Shows("The squad is locked"));
        SwapBatters();
        game.Resize(1024, 768);
        game.Pass(0.5f);
        game.Picture("squad-locked-narrow");
        Assert.Empty(game.CutTexts);
    }

    private static void Open(TestGame game, string page)
    {
        Menu.OpenPage(page);
        game.WaitUntil(() => Menu.CurrentPage == page);
        game.Pass(0.5f);
    }

    private static void OpenPrices(TestGame game)
    {
        Menu.OpenPage(Page.Finance, "finance_prices");
        game.WaitFor(Localize("win_bonus"));
        game.Pass(1);
    }

    private static List<Guid> SwapBatters()
    {
        var batters = Manager.ManipulateSquadData.Batters;
        Manager.SwapBattingOrder(batters[0], batters[4]);
        UserManager.Instance.TellChange();
        return [.. Manager.ManipulateSquadData.Batters];
    }

    private static void GoToMidnight(TestGame game)
    {
        game.Clock.Advance(DataManager.Instance.TimeUntilEndOfDay + TimeSpan.FromSeconds(5));
        game.Pass(1);
    }
}
