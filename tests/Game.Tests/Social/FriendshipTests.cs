using Quendrix.Engine.Input;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Ground;
using Quendrix.Server.Social;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

/// <summary>Two managers on one server.</summary>
public sealed class FriendshipTests
{
    [Fact]
    public void A_request_that_was_withdrawn_cant_be_accepted_and_both_see_the_same()
    {
        using var ada = TestGame.LoggedIn();
        var adasClub = UserManager.Instance.ClubData!;
        using var ben = ada.Invite();
        var bensClub = UserManager.Instance.ClubData!;
        ada.OnServer(work => work.Get<ClubData>(bensClub.ID).ManagerName = "<b>Ben</b>");

        IPageMenu.Current!.OpenPage(Page.Friends);
        ben.Press("search_friend");
        ben.Type(adasClub.Name);
        ben.Key(Key.Enter);
        ben.WaitFor(Localize("add_friend"));
        ben.Press(Localize("add_friend"));
        ben.WaitFor(Localize("cancel_request"));
        ben.Picture("friendship-asked");

        ada.TakeTurn();
        IPageMenu.Current!.OpenPage(Page.Friends);
        ada.WaitFor("<b>Ben</b>");
        ada.Pass(1);
        ada.Picture("friendship-request");

        ben.TakeTurn();
        ben.Press(Localize("cancel_request"));
        ben.WaitFor(Localize("add_friend"));

        ada.TakeTurn();
        ada.Press(Localize("accept"));
        ada.WaitFor(Localize("request_no_longer_available"));
        ada.Picture("friendship-gone");
        ada.WaitUntil(() => !ada.Shows("<b>Ben</b>"));
        Assert.Empty(adasClub.FriendList);

        ben.TakeTurn();
        ben.Press(Localize("add_friend"));
        ben.WaitFor(Localize("cancel_request"));
        ada.TakeTurn();
        // Whatever she asks for next tells her.
        NetworkController.Instance.GetLeaderboard().Quietly().Then(static _ => { });
        ada.WaitFor("<b>Ben</b>");
        ada.Press(Localize("accept"));
        ada.WaitFor(Localize("friends_of", 1, 50));
        ada.Pass(1);
        ada.Picture("friendship-made");
        ben.TakeTurn();
        NetworkController.Instance.GetLeaderboard().Quietly().Then(static _ => { });
        ben.WaitUntil(() => !ben.Shows(Localize("cancel_request")));
        ben.WaitFor(Localize("friend_said_yes"));
        ben.Press(Localize("friendlist"));
        ben.WaitFor(Localize("friends_of", 1, 50));
        ben.Picture("friendship-heard");
    }

    [Fact]
    public void Who_takes_a_request_back_too_late_hears_that_they_are_friends()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        var other = Guid.Empty;
        game.OnServer(work => other = Neighbours.Of(work)[9].Club);
        IClubComparison.Compare(other);
        game.Press(Localize("add_friend"));
        game.WaitFor(Localize("cancel_request"));
        game.OnServer(work => new Friendships(work).Join(own, other));
        game.Press(Localize("cancel_request"));
        game.WaitFor(Localize("friend_said_yes"));
        Assert.False(game.Shows(Localize("add_friend")));
    }

    [Fact]
    public void A_double_click_asks_a_club_and_doesnt_take_it_back()
    {
        using var game = TestGame.LoggedIn();
        var (own, other) = (UserManager.Instance.ClubData!.ID, Guid.Empty);
        game.OnServer(work => other = Neighbours.Of(work)[9].Club);
        IClubComparison.Compare(other);
        game.WaitFor(Localize("add_friend"));
        game.WaitForAnswers();
        game.Pass(1);
        game.DoubleClick(game.Find<TextButton>(Localize("add_friend")), between: 0.2f);
        game.WaitForAnswers();
        game.OnServer(work => Assert.Single(work.Look<FriendBook>(own).Asked));
    }

    [Fact]
    public void Who_only_looks_hears_within_a_minute_who_asks_and_who_has_helped_him_to_build()
    {
        using var ada = TestGame.LoggedIn();
        var adas = UserManager.Instance.ClubData!.ID;
        using var ben = ada.Invite();
        var bens = UserManager.Instance.ClubData!;
        ada.TakeTurn();
        ada.Pass(2);
        ben.TakeTurn();
        ada.OnServer(work =>
        {
            work.Get<ClubData>(adas).FriendList.Add(bens.ID);
            work.Get<ClubData>(bens.ID).FriendList.Add(adas);
            var (club, stranger) = (work.Get<ClubData>(adas), Neighbours.Of(work)[9].Club);
            (club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate) = (FacilityType.Stadium, work.Now.AddDays(1));
            new Friendships(work).Ask(stranger, adas);
        });
        NetworkController.Instance.UseConstructionPlan(adas).Then(static _ => { });
        ben.WaitForAnswers();

        ada.TakeTurn();
        ada.WaitFor($"{bens.ManagerName} helped you to build");
        ada.Picture("friendship-helped");
        var club = UserManager.Instance.ClubData!;
        Assert.InRange(club.FacilityUpgradeDoneDate - DataManager.Instance.ServerTime, TimeSpan.FromHours(1), TimeSpan.FromHours(23.9));
        Assert.NotEmpty(club.PendingFriendList);
    }

    [Theory]
    [InlineData(24, "It will be ready sooner")]
    [InlineData(0, "your builders are done")]
    public void Who_was_away_reads_who_has_helped_him_to_build(int hoursLeft, string outcome)
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        using var later = game.StartAgain();
        later.OnServer(work =>
        {
            var club = work.Get<ClubData>(own);
            (club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate) = (FacilityType.Stadium, work.Now.AddHours(hoursLeft));
            work.GetOrAdd<HelpNews>(own).Helpers.Add("Ben");
        });
        later.PlayUntil(LoadSceneManager.HOME);
        later.WaitFor("Ben helped you to build");
        Assert.True(later.Shows(outcome));
    }
}
