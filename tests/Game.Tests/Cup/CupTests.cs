using Quendrix.Game.Core;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;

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
        game.WaitFor("League match ahead");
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
        game.Press("close");
        game.Pass(3);
        game.Picture("cup-lobby-after");
    }

    [Fact]
    public void A_cup_match_can_be_watched_and_leads_back_to_the_cups()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        game.Press("Go on");
        game.Press("Watch live");
        game.WaitUntil(() => IPageMenu.Current.CurrentPage == Page.Live, what: "the live page");
        game.Pass(5);
        game.Picture("cup-live");

        game.Press("Skip match");
        game.Press("Show result");
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        Assert.Equal(Page.Cup, IPageMenu.Current.CurrentPage);
    }

    [Fact]
    public void A_win_brings_the_emblem_to_a_reward_that_has_to_be_claimed_before_the_next_match()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        while (!game.Shows("Claim your reward first")) PlayMatch(game);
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

    private static void PlayMatch(TestGame game)
    {
        game.WaitFor("8-hour cup");
        game.Press("Play", within: "8-hour cup");
        if (game.Shows("League match ahead")) game.Press("Go on");
        game.Press("See result");
        game.WaitUntil(() => game.Shows("Victory!") || game.Shows("Defeat"), what: "the result");
        game.Press("Match report");
        game.WaitFor("Scorecard");
        game.Press("close");
        game.Pass(2.5f);
    }
}
