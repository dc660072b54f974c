using Quendrix.Game.Core;
using Quendrix.Game.Finance;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Server.Account;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Finance;

public sealed class FinancePageTests
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    [Fact]
    public void Prices_hold_once_the_server_has_taken_them()
    {
        using var game = Open("finance_prices");
        game.WaitFor("you have 2,000 seats");
        for (var i = 0; i < 10; i++) game.Press("plus", within: "ticket_price");
        game.WaitFor("more than at today's price");
        game.Press("win_bonus_2");
        game.Press("Cancel");
        game.Press(game.Find<TicketCurve>());
        Assert.Equal(35, game.Find<Stepper>().Value);
        game.Press("Cancel");
        Assert.False(game.Shows("Unsaved"));

        game.Press("minus", within: "ticket_price");
        game.Press("Save");
        game.WaitFor("Your new prices");
        Assert.Equal((19, 0), (Club.TicketPrice[CompetitiveType.League], Club.WinBonus[CompetitiveType.League]));
    }

    [Theory]
    [InlineData("Save", 21)]
    [InlineData("Don't save", 20)]
    public void Who_leaves_unsaved_prices_is_asked(string answer, int price)
    {
        using var game = Open("finance_prices");
        game.Press("plus", within: "ticket_price");
        IPageMenu.Current!.OpenPage(Page.Home);
        game.WaitFor("Save your prices?");
        Assert.Equal(Page.Finance, IPageMenu.Current.CurrentPage);
        game.Press(answer);
        game.WaitUntil(static () => IPageMenu.Current.CurrentPage == Page.Home);
        Assert.Equal(price, Club.TicketPrice[CompetitiveType.League]);

        IPageMenu.Current.OpenPage(Page.Finance, "finance_prices");
        game.WaitFor(Localize("win_bonus"));
        game.Pass(1);
        Assert.False(game.Shows("Unsaved"));
    }

    /// <summary>The league ends between the question and the change.</summary>
    [Fact]
    public void Refused_prices_change_nothing()
    {
        using var game = Open("finance_prices");
        game.Press("win_bonus_4");
        game.OnServer(static work => work.Get<League>(Club.LeagueID).End = work.Now);
        game.Press("Save");
        game.Pass(2);
        Assert.Equal(0, Club.WinBonus[CompetitiveType.League]);
        Assert.True(game.Shows("Unsaved"));
    }

    [Fact]
    public void Wages_are_paid_from_money_that_isnt_there()
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => work.Get<ManagerAccount>(UserManager.Instance.UserData!.ID).User.money = -5000);
        game.Clock.Advance(TimeSpan.FromHours(1));
        IPageMenu.Current!.OpenPage(Page.Finance);
        game.WaitFor("Players are paid all the same");
        var money = UserManager.Instance.UserData!.money;
        Assert.NotEqual(-5000, money);
        Assert.True(game.Shows(money.FormatNumberToMillions(isPositiveOnly: false)));
    }

    private static TestGame Open(string subPage)
    {
        var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Finance, subPage);
        game.WaitFor(Localize("win_bonus"));
        game.Pass(1);
        return game;
    }
}
