using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;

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
}
