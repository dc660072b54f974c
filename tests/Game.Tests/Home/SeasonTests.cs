/*
 * Takes a logged-in game through matches, the end of a season and the start of the next by moving
 * its clock forward. GoTo jumps to a moment in server time and Restart answers the notice of a new
 * day, so Restart belongs after a jump over midnight and would wait in vain without one. Rewards
 * are claimed before the pages behind them are read. Dates are worked out from the last match of
 * the season and kept in locals, because the schedule they come from moves on.
 */
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Rewards;
using Quendrix.Game.Squad;
using Quendrix.Game.Tests.Live;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Home;

public class SeasonTests
{
    private static MatchDataManager Matches => MatchDataManager.Instance;

    [Fact]
    public void The_home_page_goes_along_from_match_to_match_and_into_the_next_season()
    {
        using var game = TestGame.LoggedIn();
        game.WaitFor("League · Day 1");
        // Kept because NextMatch moves on once this match is played, and its ID and times are
        // needed afterwards.
        var first = Matches.NextMatch;

        // Three and a half minutes into the match, the menu must have gone to the live page
        // without being asked.
        GoTo(game, first.Time.AddMinutes(3.5));
        game.WaitUntil(static () => TopMenu.Instance!.Menu.CurrentPage == Page.Live);
        game.Pass(2);

        GoTo(game, DataManager.Instance.ClockOf(first).EndTime);
        game.WaitForReport();
        game.Pass(1);
        game.Press("close");
        game.WaitFor("League · Day 2");
        game.WaitFor("to players");
        game.Picture("home-after-match");
        Assert.Equal(first.ID, Matches.LastMatchPlayed.ID);
        Assert.True(game.Shows(Matches.LastMatchPlayed.WonByText()));
        // The next match is not on this day; the word appears only after the jump past midnight
        // below.
        Assert.False(game.Shows("Today"));

        // Two minutes past midnight on the day after the match: from 20:00 on the 4th this gives
        // 00:02 on the 5th.
        GoTo(game, first.Time.Date.AddDays(1).AddMinutes(2));
        Restart(game);
        game.WaitFor("Today");

        // Read before the season ends, since the same date serves for both the break and the next
        // season's start.
        var season = Matches.LastMatchInSeasonLocalDate;
        GoTo(game, season.AddDays(1).AddHours(1));
        Restart(game);
        game.Press("Claim");
        // The home page is read only after the reward popup has gone.
        game.WaitUntil(static () => !UIManager.inst!.HasActivePopup);
        game.WaitFor("final place");
        Assert.True(game.Shows("The next one begins on"));
        game.Picture("home-season-over");
        game.Resize(1024, 768);
        game.Picture("home-season-over-narrow");
        game.Press("Final table");
        game.WaitFor("Final table");
        game.Pass(1);
        game.Picture("league-season-over-narrow");
        game.Resize(1920, 1080);
        game.Picture("league-season-over");
        TopMenu.Instance!.Menu.OpenPage(Page.Home);
        game.WaitFor("final place");
        Assert.True(game.Shows(Matches.LastMatchPlayed.WonByText()));

        // Three days after the date of the last match the next season is running and the old final
        // place is gone from the home page.
        GoTo(game, season.AddDays(3).AddHours(1));
        Restart(game);
        game.WaitFor("League · Day 1");
        Assert.False(game.Shows("final place"));

        game.WaitUntil(() => game.Shows<TournamentRewardPopup>());
    }

    [Fact]
    public void Who_plays_while_a_season_ends_and_the_next_starts_is_soon_in_it()
    {
        using var game = TestGame.LoggedIn();
        game.WaitFor("League · Day 1");
        // Midnight three days after the last match. The jumps below are counted from it: 23:00 and
        // 23:58 fall on the day before, and 00:02 is a new day, which is why only the first and
        // third are followed by a restart.
        var end = Matches.LastMatchInSeasonLocalDate.Date.AddDays(3);
        GoTo(game, end.AddHours(-1));
        Restart(game);
        game.WaitUntil(() => UserManager.Instance.SeasonStatus == UserSeasonStatus.SeasonLeague);

        GoTo(game, end.AddMinutes(-2));
        ExpectClosed();
        GoTo(game, end.AddMinutes(2));
        Restart(game);
        ExpectClosed();
        game.WaitFor("The next one begins in a few minutes.");
        game.Press("Claim");
        game.WaitUntil(static () => !UIManager.inst!.HasActivePopup);
        game.Press("Final table");
        game.WaitFor("Points");
        TopMenu.Instance!.Menu.OpenPage(Page.Home);
        game.WaitFor("final place");

        // The game asks every five minutes, and the first time the next season may still be starting.
        UIManager.inst!.Show(new EditPlayerPopup(UserManager.Instance.SquadData.Players[0]));
        // Two jumps of six minutes each are longer than the five between questions, so the game
        // gets to ask twice.
        GoTo(game, end.AddMinutes(8));
        game.Pass(1);
        GoTo(game, end.AddMinutes(14));
        game.Pass(2);
        // The open player popup holds the news back, so that nobody is interrupted while editing;
        // it appears once the popup is dismissed.
        Assert.False(game.Shows("End of the season"));
        game.Find<EditPlayerPopup>().Dismiss();
        game.WaitFor("End of the season");
        game.Picture("season-started");
        game.Press("Confirm");
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("League · Day 1");

        void ExpectClosed()
        {
            // League must answer with the message and leave the menu where it was, at Home.
            TopMenu.Instance!.Menu.OpenPage(Page.League);
            game.WaitFor("opens when the season begins");
            Assert.Equal(Page.Home, TopMenu.Instance.Menu.CurrentPage);
        }
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Contracts_can_be_renewed_until_the_next_season_begins(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        game.WaitFor("League · Day 1");
        var squad = UserManager.Instance.SquadData;
        game.OnServer(work =>
        {
            // Players 0 to 3 have one season left on their contracts, and player 5 has three but
            // is at the age to retire. These five are the leavers looked for below; the others are
            // 25 with three seasons.
            foreach (var (i, player) in work.Get<SquadData>(UserManager.Instance.ClubData!.ID).Players.Index())
                (player.Age, player.ContractDuration) = (i == 5 ? player.RetireAge : 25, i < 4 ? 1 : 3);
        });
        GoTo(game, Matches.LastMatchInSeasonLocalDate.AddDays(1).AddHours(1));
        Restart(game);
        game.Press("Claim");
        game.WaitUntil(static () => !UIManager.inst!.HasActivePopup);
        game.WaitFor("final place");
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        Assert.Equal(PageNews.Warning, new SquadMark().Find(DataManager.Instance.ServerTime));

        // League is closed between seasons, so the check is switched off to reach the final table.
        TopMenu.Instance!.Menu.OpenPage(Page.League, MainMenu.OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: false);
        game.WaitFor(Localize("final_table"));
        game.Pass(1);
        game.Picture($"leavers-{language}");
        Assert.Empty(game.CutTexts);
        // The first four leave by contract and the sixth by age.
        foreach (var player in squad.Players.Take(4).Append(squad.Players[5])) Assert.True(game.Shows(PlayerUtils.GetShortName(player)));
        // The schedule begins with the latest results.
        TopMenu.Instance.Menu.OpenPage(Page.Fixtures);
        game.WaitFor(Localize("week", 4));
        Assert.False(game.Shows(Localize("week", 1)));
        TopMenu.Instance.Menu.OpenPage(Page.League, MainMenu.OpenPageFrom.Else, checkLeagueStatusAndPageButtonActive: false);
        game.WaitFor(Localize("renew_contracts"));
        game.Press(Localize("renew_contracts"));
        game.WaitFor(Localize("column_wage"));

        // Healing matters as much as the contracts, since an injury could leave a mark on the
        // squad too and hide whether the warning has gone.
        game.ChangeTeam(static (player, _) =>
        {
            player.ContractDuration = 3;
            player.Heal();
        });
        Assert.Null(new SquadMark().Find(DataManager.Instance.ServerTime));
    }

    /// <summary>
    /// Moves by the difference, so targets have to come in rising order for time to run forward.
    /// </summary>
    private static void GoTo(TestGame game, DateTime time) => game.Clock.Advance(time - DataManager.Instance.ServerTime);

    /// <summary>As each new day asks for it.</summary>
    private static void Restart(TestGame game)
    {
        game.WaitFor("A new day");
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
    }
}
