using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Game.Account;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Preview;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Players;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Comparison;
using Quendrix.Game.Tests.Chat;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Tests.Account;

public class FacebookTests
{
    private static UserData User => UserManager.Instance.UserData!;

    [Fact]
    public void A_connected_club_is_rewarded_once_and_outlives_the_sign_out()
    {
        using var game = TestGame.LoggedIn();
        var (id, tokens) = (User.ID, User.goldCoin);
        Invite(game);
        game.Press("Connect");
        game.WaitFor("Here is your welcome gift");
        game.Pass(1);
        game.Picture("account-facebook-connected");
        Assert.Equal((true, true, tokens + 20), (User.BindFBID, User.IsClaimFbLoginReward, User.goldCoin));

        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal((id, true), (User.ID, FacebookHelper.Instance.IsLoggedIn));

        TopMenu.Instance!.Menu.OpenPage(Page.Option);
        later.Press("Sign out");
        later.Press("Sign out", within: nameof(ConfirmPopup));
        later.WaitFor("You have logged out.");
        later.Pass(1);
        later.Picture("account-signed-out");
        later.Press("Restart");
        later.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal((id, false), (User.ID, FacebookHelper.Instance.IsLoggedIn));

        TopMenu.Instance!.Menu.OpenPage(Page.Option);
        later.Press("Connect");
        later.WaitFor("Your club is connected with Facebook.");
        later.Picture("account-connected-again");
        Assert.Equal(tokens + 20, User.goldCoin);
    }

    [Fact]
    public void Who_wants_no_invitation_gets_none_but_other_managers_do()
    {
        using var game = TestGame.LoggedIn();
        Invite(game);
        game.Press("Don't show this again");
        game.Press("close");
        FacebookHelper.Instance.Run(FacebookHelper.Instance.ShowFacebookLoginPopup());
        game.Pass(2);
        Assert.False(game.Shows<ConnectToFaceBookPopup>());

        var preferences = game.Stage.Services.Preferences;
        Assert.Equal($"{User.ID}", preferences.GetText(FacebookHelper.FACEBOOK_POPUP_REMINDER));
        preferences.Set(FacebookHelper.FACEBOOK_POPUP_REMINDER, $"{Guid.NewGuid()}");
        // On his first day he wouldn't be asked yet.
        game.OnServer(work => work.Get<Server.Account.ManagerAccount>(User.ID).User.JoinDate -= TimeSpan.FromDays(1));
        using var later = game.StartAgain();
        later.SkipLogo();
        later.WaitUntil(() => later.Scene == LoadSceneManager.HOME);
        later.Pass(2);
        later.ComeHome();
        later.WaitUntil(() => later.Shows<ConnectToFaceBookPopup>());
        later.Pass(1);
        later.Picture("account-facebook-invitation");
    }

    [Fact]
    public void Trouble_with_Facebook_keeps_nobody_from_his_club()
    {
        using var game = TestGame.LoggedIn();
        var id = User.ID;
        GameServices.Instance.SocialLogin = new FixedLogin();
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.False);
        game.WaitFor("You aren't signed in to Facebook.");
        game.Pass(1);
        game.Picture("account-facebook-refused");

        GameServices.Instance.SocialLogin = new LocalSocialLogin();
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.True);
        game.WaitFor("Here is your welcome gift");

        using var later = game.StartAgain();
        GameServices.Instance.SocialLogin = new SilentLogin();
        ErrorLog.Expect(SilentLogin.Fault);
        later.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal((id, false), (User.ID, FacebookHelper.Instance.IsLoggedIn));
    }

    [Fact]
    public void Friends_on_Facebook_are_asked_once_to_be_friends_here()
    {
        using var host = TestGame.LoggedIn();
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.True);
        host.WaitFor("Here is your welcome gift");
        var (hostUser, friend) = (User.ID, new SocialFriend("Ada", FacebookHelper.Instance.Person!.Id));

        using var guest = host.Invite();
        GameServices.Instance.SocialLogin = new LocalSocialLogin(friend);
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.True);
        var (club, key) = (UserManager.Instance.ClubData!.ID, $"{User.ID}|AutoAddFbFriends");
        guest.WaitUntil(() => guest.Stage.Services.Preferences.Has(key));
        host.OnServer(work => Assert.Contains(club, work.Get<ClubData>(work.Get<Server.Account.ManagerAccount>(hostUser).ClubId).PendingFriendList));
    }

    [Fact]
    public void Who_is_connected_shows_his_picture_to_himself_and_in_the_chat()
    {
        using var host = ChatGame.OfTwoFriends(out var guest);
        using var other = guest;
        guest.TakeTurn();
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.True);
        guest.WaitFor("Here is your welcome gift");
        var person = User.VendorID;
        guest.Pass(6);
        guest.Press("chat");
        guest.Press("World");
        guest.Type("Hello", into: "Write to everybody");
        guest.Key(Key.Enter);
        guest.Press("chat");
        IPageMenu.Current!.OpenPage(Page.Manager);
        guest.WaitUntil(() => Shows(guest));
        guest.Pass(1);
        guest.Picture("account-picture-own");
        MatchPreviewPopup.ShowMatchPreview(MatchDataManager.Instance.NextMatch);
        guest.WaitUntil(guest.Shows<MatchPreviewPopup>);
        guest.WaitUntil(() => guest.Find<MatchPreviewPopup>().All<ProfilePicture>(includeHidden: false).Any());
        guest.Pass(1);
        guest.Picture("account-picture-preview");

        host.Press("chat");
        host.Press("World");
        host.WaitUntil(() => Shows(host));
        host.Pass(1);
        host.Picture("account-picture-chat");
        host.Press("Friends");
        host.WaitUntil(() => Shows(host));
        host.Press("chat");
        foreach (var page in new[] { Page.Friends, Page.Alliance })
        {
            IPageMenu.Current!.OpenPage(page);
            host.WaitUntil(() => Shows(host), what: page);
            host.Pass(1);
            host.Picture($"account-picture-{page}");
        }
        IClubComparison.Compare(UserManager.Instance.ClubData!.FriendList.Single());
        host.WaitUntil(host.Shows<ClubComparePopup>);
        host.WaitUntil(() => Shows(host));
        host.Pass(1);
        host.Picture("account-picture-comparison");

        bool Shows(TestGame game)
        {
            Sprite? portrait = null;
            GameServices.Instance.SocialLogin.FindPicture(person, found => portrait = found);
            game.Frames(1);
            return portrait is not null && game.Stage.Nodes(includeHidden: false).OfType<Image>().Any(image => image.Sprite == portrait);
        }
    }

    [Fact]
    public void Facebook_opens_the_club_on_another_device_until_the_sign_out()
    {
        using var game = TestGame.LoggedIn();
        var id = User.ID;
        AuthenticationManager.Instance.AddFacebookToAccount(Assert.True);
        game.WaitFor("Here is your welcome gift");
        var person = FacebookHelper.Instance.Person;

        game.Desktop.DeviceId = Guid.NewGuid().ToString();
        game.Stage.Services.Preferences.Delete("FACEBOOK_ID");
        using var other = game.StartAgain();
        other.PlayUntil(LoadSceneManager.TUTORIAL);
        GameServices.Instance.SocialLogin = new FixedLogin { Person = person };
        other.Press("I already have a club");
        other.Press("Facebook");
        other.WaitUntil(() => other.Scene == LoadSceneManager.HOME);
        Assert.Equal(id, User.ID);

        AuthenticationManager.Instance.LogoutFromFacebook();
        other.Press("Restart");
        other.PlayUntil(LoadSceneManager.TUTORIAL);
    }

    [Fact]
    public void A_server_that_dies_while_connecting_leaves_a_way_back()
    {
        using var game = TestGame.LoggedIn();
        var id = User.ID;
        AuthenticationManager.Instance.AddFacebookToAccount(static _ => { });
        game.Frames(2);
        game.StopServer();
        game.WaitFor("(Error Code: 1002)");
        game.StartServer();
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(id, User.ID);
    }

    [Fact]
    public void Who_is_signed_in_can_share_a_moment()
    {
        using var game = TestGame.LoggedIn();
        Show();
        Assert.False(game.Shows("Share"));
        game.Press("OK");
        FacebookHelper.Instance.Login(static _ => { });
        game.WaitUntil(static () => FacebookHelper.Instance.IsLoggedIn);
        Show();
        game.Press("Share");
        game.WaitUntil(() => File.ReadAllText(Path.Combine(game.Folder, "analytics.txt")).Contains("Sign a"));

        void Show()
        {
            UIManager.inst!.Show(new PlayerSignedPopup(UserManager.Instance.SquadData.Players[0]));
            game.Pass(1);
        }
    }

    [Fact]
    public void An_invitation_that_comes_late_doesnt_disturb_who_has_gone_on()
    {
        using var game = TestGame.LoggedIn();
        game.Pass(3);
        game.Stage.Services.Preferences.Delete(FacebookHelper.FACEBOOK_POPUP_REMINDER);
        IPageMenu.Current!.OpenPage(Page.Squad);
        FacebookHelper.Instance.Run(FacebookHelper.Instance.ShowFacebookLoginPopup());
        game.WaitForAnswers();
        game.Pass(3);
        Assert.False(game.Shows<ConnectToFaceBookPopup>());
        IPageMenu.Current.OpenPage(Page.Home);
        game.WaitUntil(() => game.Shows<ConnectToFaceBookPopup>());
    }

    private static void Invite(TestGame game)
    {
        // The offers after a login are over by then.
        game.Pass(3);
        game.Stage.Services.Preferences.Delete(FacebookHelper.FACEBOOK_POPUP_REMINDER);
        FacebookHelper.Instance.Run(FacebookHelper.Instance.ShowFacebookLoginPopup());
        game.WaitUntil(() => game.Shows<ConnectToFaceBookPopup>());
        game.Pass(1);
    }

    /// <summary>Changes nothing about who is signed in.</summary>
    private class FixedLogin : ISocialLogin
    {
        public SocialPerson? Person { get; init; }

        public virtual void SignIn(Action answered) => Stage.Current.Post(answered);

        public void SignOut()
        {
        }

        public void FindFriends(Action<IReadOnlyList<SocialFriend>?> found) => found(null);

        public void FindPicture(string personId, Action<Sprite?> found) => found(null);

        public void Share(string shareId, Action shared)
        {
        }
    }

    private sealed class SilentLogin : FixedLogin
    {
        public const string Fault = "The sign-in has broken down.";

        public override void SignIn(Action answered) => Log.Error(Fault);
    }
}
