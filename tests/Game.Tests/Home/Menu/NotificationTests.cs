/*
 * Checks the dots on menu buttons by changing the club's data directly and reading the visible
 * dots back as one string. The constructor first brings a logged-in game to a state without any
 * marks, and xUnit builds the class anew for each test, so no test sees another's changes. Marks
 * normally asks the menu to update first; with anew set to false it shows whether a dot changed
 * without that call.
 */
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Cup;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Home.Menu;

/// <summary>What waits in the club is marked on the button of its page. Each test changes a club that has nothing waiting.</summary>
public sealed class NotificationTests : IDisposable
{
    private static readonly TimeSpan Hour = TimeSpan.FromHours(1);

    private readonly TestGame game = TestGame.LoggedIn();

    private static MainMenu Menu => TopMenu.Instance!.Menu;

    private static UserManager User => UserManager.Instance;

    private static ClubData Club => User.ClubData!;

    private static DateTime Now => DataManager.Instance.ServerTime;

    public NotificationTests()
    {
        // With the day's minimum reached no training is missing, so taking away two later makes
        // exactly two due.
        User.SquadData.TrainingCount = DataManager.Instance.TrainingSettings.MinimumTrainPerDay;
        // A manager who has just come is told what he can claim; later it would count as news.
        game.WaitUntil(static () => User.UnclaimedRewardNum is not null);
        // These pages mark news until they have been seen, so they are visited once before the
        // tests begin.
        foreach (var page in new[] { Page.Ground, Page.ClubShop, Page.Manager })
        {
            Menu.OpenPage(page);
            game.Pass(0.5f);
        }
        game.WaitUntil(static () => !NetworkController.Instance.IsAsking);
        Menu.UnclaimedRewardNum = 0;
        // As if all pages were built.
        Menu.IsBuilt = static _ => true;
        // Opening the menu can bring a new number of rewards, so the test waits for one and sets
        // it to zero a second time.
        game.Press("menu");
        game.WaitUntil(static () => Menu.UnclaimedRewardNum is not null);
        Menu.UnclaimedRewardNum = 0;
        Assert.Equal("", Marks());
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Trainings_are_counted_down_to_their_reward()
    {
        // The menu button adds up its pages: a number counts in full and a plain dot as one, hence
        // 2 here and 1 for the reward below.
        User.SquadData.TrainingCount -= 2;
        Assert.Equal("training 2, menu 2", Marks());
        User.SquadData.TrainingCount += 2;
        User.SquadData.TrainingRewardReadyToClaimed = true;
        Assert.Equal("training 0, menu 1", Marks());
    }

    [Fact]
    public void A_page_that_is_still_to_come_calls_nobody()
    {
        Menu.IsBuilt = static page => page != Page.Training;
        User.SquadData.TrainingCount -= 2;
        Assert.Equal("", Marks());
    }

    [Fact]
    public void An_injured_player_of_the_team_counts_until_he_is_back()
    {
        // An injured reserve is no cause for a mark, while an injured substitute is.
        Injure(Player(SquadRole.Reserve1));
        Assert.Equal("", Marks());
        Injure(Player(SquadRole.Substitute2));
        Assert.Equal("squad 0, menu 1", Marks());
        game.Clock.Advance(2 * Hour);
        game.Stage.Frame(0.2f);
        // Two hours are past the recovery, which was one hour ahead. The mark must go by itself,
        // so no update is asked for, and only squad is checked because the time skipped may bring
        // other marks.
        Assert.DoesNotContain("squad", Marks(anew: false));
    }

    [Fact]
    public void Rewards_wait_until_they_are_claimed()
    {
        Club.DailyCupRewardData = [new DailyCupReward { CurrentWin = 2, WinsNeeded = 3 }];
        Assert.Equal("", Marks());
        // The third win of three makes the reward ready; at two of three there was no mark.
        Club.DailyCupRewardData[0].CurrentWin++;
        Assert.Equal("cup 0, menu 1", Marks());
        Menu.UnclaimedRewardNum = 4;
        // The cup's dot counts one and the manager's four, which makes five on the menu. Setting
        // the number has to reach the dots without an update.
        Assert.Equal("cup 0, manager 4, menu 5, manager 0", Marks(anew: false));
        (Club.DailyCupRewardData, Menu.UnclaimedRewardNum) = ([], 0);
        User.AllianceCompactInfo = new AllianceCompactInfo { IsRewardAvailable = true };
        Assert.Equal("alliance 1, menu 0, bar_alliance 0", Marks());
    }

    [Fact]
    public void A_new_building_and_new_things_in_the_shop_only_want_to_be_seen()
    {
        // The shop's news can depend on the emblems, so they must be there before the first look.
        game.WaitUntil(() => User.PremiumEmblems is not null);
        Assert.Equal("", Marks());
        (Club.FacilityUpgradeDoneDate, Club.ManagerLevel) = (Now + Hour, 5);
        Assert.Equal("club_shop 0, menu 1", Marks());
        // The building was still an hour from done above and marked nothing; a date in the past
        // makes it news.
        Club.FacilityUpgradeDoneDate = Now - Hour;
        Assert.Equal("ground 0, club_shop 0, menu 2", Marks());
        Menu.OpenPage(Page.ClubShop);
        game.Pass(0.1f);
        Menu.OpenPage(Page.Ground);
        game.Press("menu");
        Assert.Equal("", Marks());
        // A building finished while its page is open counts as seen, so no mark appears now or
        // after leaving for Home.
        Club.FacilityUpgradeDoneDate = Now - TimeSpan.FromMinutes(1);
        Assert.Equal("", Marks());
        Menu.OpenPage(Page.Home);
        game.Press("menu");
        Assert.Equal("", Marks());
    }

    /// <summary>
    /// Throws if nobody holds the role, so a changed test squad fails here and not in a later
    /// comparison.
    /// </summary>
    private static PlayerData Player(SquadRole role) =>
        User.SquadData.Players.First(player => player.GetSquadRole(User.SquadData) == role);

    private static void Injure(PlayerData player) => (player.injuryDate, player.injuryRecoveryDate) = (Now - Hour, Now + Hour);

    /// <summary>Reads them as the player does: "squad 0" is a plain dot.</summary>
    private string Marks(bool anew = true)
    {
        if (anew) Menu.UpdateNotifications();
        game.Pass(0.1f);
        // Dots on info buttons are left out, since they do not belong to a page.
        var dots = game.Stage.Nodes(includeHidden: false).OfType<NoticeDot>().Where(static dot => dot.Parent is not InfoPopupButton);
        // The dots come in the order of the stage's nodes, so the expected strings depend on it:
        // ground stands before club_shop.
        return string.Join(", ", dots.Select(static dot => $"{dot.Parent!.Name} {dot.Count}"));
    }
}
