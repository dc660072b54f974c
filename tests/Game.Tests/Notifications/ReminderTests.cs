using System.Text.RegularExpressions;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Notifications;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using static Quendrix.Game.Notifications.LocalNotificationType;

namespace Quendrix.Game.Tests.Notifications;

public sealed class ReminderTests
{
    private const int Day = 24 * 60;

    private static LocalNotificationManager Reminders => LocalNotificationManager.Instance;

    private static UserManager Model => UserManager.Instance;

    /// <summary>The game begins at 9:00; matches and reminders in minutes after that.</summary>
    [Theory]
    [InlineData(90, "30 85")]
    [InlineData(30, "25")]
    [InlineData(4, "")]
    [InlineData(60 * 13.5, "750")]
    [InlineData(60 * 13, "720 775")]
    [InlineData(60 * 14, "")]
    [InlineData(60 * 23.5, "1405")]
    [InlineData(60 * 24, "1380 1435")]
    public void Matches_are_announced_by_day(double match, string reminders)
    {
        using var game = new FixtureGame();
        game.Add(match);
        game.Add(300, CompetitiveType.AllianceLeague);
        game.Add(300, isOwn: false);
        Begin(game);
        Assert.Equal(reminders, string.Join(' ', Minutes(game, LeagueNextMatch1Hour, LeagueNextMatch5Min)));
    }

    [Fact]
    public void A_match_that_was_moved_is_announced_for_its_new_time_alone()
    {
        using var game = new FixtureGame();
        game.Add(90);
        game.Add(300);
        Begin(game);
        Assert.Equal([30, 85, 240, 295], Minutes(game, LeagueNextMatch1Hour, LeagueNextMatch5Min));

        game.Matches[1] = game.Matches[1] with { Time = game.Begin.AddMinutes(400) };
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.Fixtures.TryVerifyNextMatch(new Model.Fixtures.HomePageData());
        game.Settle();
        Assert.Equal([30, 85, 340, 395], Minutes(game, LeagueNextMatch1Hour, LeagueNextMatch5Min));
    }

    [Fact]
    public void After_a_clock_is_set_back_what_lies_ahead_again_is_announced_once()
    {
        using var game = new FixtureGame();
        game.Add(90);
        Begin(game);
        game.Clock.Advance(TimeSpan.FromMinutes(40));
        game.Pass(1);
        Assert.Equal([85], Minutes(game, LeagueNextMatch1Hour, LeagueNextMatch5Min));

        game.Clock.AdjustTime(game.Begin.AddDays(-2));
        Model.TellChange();
        Assert.Equal([30, 85], Minutes(game, LeagueNextMatch1Hour, LeagueNextMatch5Min));
        Assert.Equal(Enumerable.Range(-1, 15), Minutes(game, RewardNotEnterGameForOneDay).Select(static minute => (int)Math.Floor(minute / Day)));
    }

    /// <summary>Who comes back may find both: what friends have done for him meanwhile is told once.</summary>
    [Fact]
    public void A_reminder_replaces_no_other_note()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.ShowNotification("Ben helped you to build.", seconds: 6);
        Reminders.ScheduleTestMessage(TimeSpan.FromSeconds(1), "Coach", "The team is waiting.");
        game.Pass(4);
        Assert.True(game.Shows("Ben helped"));
        game.WaitFor("The team is waiting");
    }

    [Fact]
    public void A_contract_that_ends_is_announced_in_the_morning_while_there_is_time_to_renew_it()
    {
        using var game = new FixtureGame();
        game.Add(20 * Day);
        var player = new PlayerData { FirstName = "Ada", LastName = "Moore", Age = 30, RetireAge = 35, ContractDuration = 1 };
        Begin(game);
        Model.SquadData.Players.Add(player);
        Model.TellChange();
        Assert.Equal([18 * Day - 60], Minutes(game, PlayerContractExpire));

        player.ContractDuration = 3;
        Model.TellChange();
        Assert.Empty(Minutes(game, PlayerContractExpire));
    }

    [Theory]
    [InlineData(600, 600)]
    [InlineData(60 * 13.5, Day - 60)]
    [InlineData(60 * 14.5, Day - 60)]
    [InlineData(60 * 18, Day - 60)]
    public void A_building_that_is_done_at_night_is_announced_in_the_morning(double done, double told)
    {
        using var game = new FixtureGame();
        (game.Club.CurrentFacilityUpgrade, game.Club.FacilityUpgradeDoneDate) = (FacilityType.Stadium, game.Begin.AddMinutes(done));
        Begin(game);
        Assert.Equal([told], Minutes(game, BuildingUpgradeDone));
        game.Club.CurrentFacilityUpgrade = FacilityType.None;
        Model.TellChange();
        Assert.Empty(Minutes(game, BuildingUpgradeDone));
    }

    /// <summary>The game begins on a Saturday; days count from there.</summary>
    [Theory]
    [InlineData(0, true, true, "AllianceLeagueFinal 1, AllianceLeagueJoinLeague 2, AllianceLeagueJoinLeague 3")]
    [InlineData(2, false, true, "AllianceLeagueJoinLeague 3")]
    [InlineData(2, false, false, "")]
    [InlineData(4, true, false, "AllianceLeagueSquadLineUp 5, AllianceLeagueSemiFinal 6, AllianceLeagueSquadLineUp 6, AllianceLeagueFinal 8")]
    public void Members_hear_of_the_alliance_leagues_week(int day, bool plays, bool isCaptain, string reminders)
    {
        using var game = new FixtureGame();
        game.Clock.Advance(TimeSpan.FromDays(day));
        game.Club.JoinedAlliance = true;
        Begin(game);
        Model.AllianceCompactInfo = new() { ParticipatedAllianceLeague = plays, IsCaptain = isCaptain };
        Model.TellChange();
        var told = from reminder in Reminders.Coming
                   where reminder.notifiedType >= AllianceLeagueJoinLeague
                   orderby reminder.time, $"{reminder.notifiedType}"
                   select $"{reminder.notifiedType} {(reminder.time.Date - game.Begin.Date).TotalDays}";
        Assert.Equal(reminders, string.Join(", ", told));
    }

    [Fact]
    public void Who_plays_reads_the_reminder_over_the_page()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        var reminder = MatchDataManager.Instance.NextMatch.Time.AddMinutes(-5);
        game.Clock.Advance(reminder.AddSeconds(-2) - game.Clock.GetUtcNow().UtcDateTime);
        game.WaitFor("Your match begins in 5 minutes");
    }

    [Fact]
    public void Who_minimises_the_game_is_told_on_the_desktop_and_led_to_the_page_when_he_is_back()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(4));
        Assert.Empty(game.Desktop.Notices);
        game.Stage.Pause(false);
        Assert.DoesNotContain(Reminders.Coming, static reminder => reminder.notifiedType == CupQuitWithoutPlayToday);

        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(11));
        Assert.Equal(["A cup is waiting: You haven't played in a cup today."], game.Desktop.Notices);
        game.Stage.Pause(false);
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Show me");
        game.Picture("reminder");
        game.Press("Show me");
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Cup);
        Assert.Equal([$"{CupQuitWithoutPlayToday}"], Pressed(game));

        // Once a day is enough.
        game.Stage.Pause(true);
        Assert.DoesNotContain(Reminders.Coming, static reminder => reminder.notifiedType == CupQuitWithoutPlayToday);
    }

    [Fact]
    public void A_press_on_the_desktops_notice_leads_to_its_page_though_the_game_begins_anew()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromMinutes(11));
        game.Desktop.PressNotice();
        game.Stage.Pause(false);
        game.Press("Restart");
        game.WaitUntil(static () => IPageMenu.Current?.CurrentPage == Page.Cup);
        game.Pass(1);
        Assert.False(game.Shows("Show me"));
        Assert.Equal([$"{CupQuitWithoutPlayToday}"], Pressed(game));
    }

    [Fact]
    public void A_pressed_notice_without_a_page_is_counted_alone()
    {
        using var game = TestGame.LoggedIn();
        Reminders.ScheduleTestMessage(TimeSpan.FromSeconds(1), "Hello", "there");
        game.WaitUntil(() => game.Desktop.Notices.Contains("Hello: there"));
        game.Desktop.PressNotice();
        game.Pass(1);
        Assert.Equal(Page.Home, IPageMenu.Current!.CurrentPage);
        Assert.Equal([$"{TestMessage}"], Pressed(game));
    }

    [Fact]
    public void What_was_due_while_the_game_was_closed_is_told_at_the_next_start_on_the_same_day()
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Quit();
        using var next = game.StartAgain();
        next.Clock.Advance(TimeSpan.FromHours(1));
        next.PlayUntil(LoadSceneManager.HOME);
        next.WaitFor("You haven't played in a cup today");
    }

    [Fact]
    public void A_broken_save_of_reminders_is_replaced()
    {
        using var game = TestGame.LoggedIn();
        var file = Path.Combine(game.Folder, "Notification", "Notification.lnm");
        game.WaitUntil(() => File.Exists(file));
        using var next = game.StartAgain();
        File.WriteAllText(file, "no reminders");
        Harness.ErrorLog.Expect("TryLoad");
        next.PlayUntil(LoadSceneManager.HOME);
        next.WaitUntil(static () => Reminders.Coming.Count(static reminder => reminder.notifiedType == RewardNotEnterGameForOneDay) == 15);
        Assert.True(new FileInfo(file).Length > 1000);
    }

    private static IEnumerable<string> Pressed(TestGame game) =>
        Regex.Matches(File.ReadAllText(Path.Combine(game.Folder, "analytics.txt")), "(?<=\"notiName\":\")\\w+").Select(static name => name.Value);

    private static void Begin(FixtureGame game)
    {
        game.User.TutorialCheckPoint = UserData.TutorialDone;
        game.LogIn();
        _ = Reminders;
        game.Settle();
    }

    private static IEnumerable<double> Minutes(FixtureGame game, params LocalNotificationType[] types) =>
        Reminders.Coming.Where(reminder => types.Contains(reminder.notifiedType)).Select(reminder => Math.Round((reminder.time - game.Begin).TotalMinutes));
}
