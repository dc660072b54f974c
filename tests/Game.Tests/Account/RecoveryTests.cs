using System.Net.WebSockets;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Rewards.Levels;
using Quendrix.Game.Ui;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tests.Account;

/// <summary>A club moves to another device, with what its owner wrote down.</summary>
public class RecoveryTests
{
    private const string OtherDevice = "5b1c8d6e-0000-4000-8000-000000000001";

    [Fact]
    public void The_owner_brings_his_club_to_a_new_device_and_the_old_one_loses_it()
    {
        using var old = TestGame.LoggedIn();
        var device = old.Desktop.DeviceId;
        var club = UserManager.Instance.ClubData!.Name;
        var manager = UserManager.Instance.UserData!.Name;
        UIManager.inst!.Show(new RecoveryWordPopup());
        old.Pass(1);
        old.Picture("account-recovery-word");
        var word = AuthenticationManager.Instance.RecoveryWord;
        Assert.True(old.Shows(club) && old.Shows(manager) && old.Shows(word));

        old.Desktop.DeviceId = OtherDevice;
        using var young = old.StartAgain();
        young.PlayUntil(LoadSceneManager.TUTORIAL);
        young.Press("I already have a club");
        young.Press("Facebook");
        young.WaitFor("No club is connected with your Facebook account.");
        young.Press("OK");
        young.Press("Write to us");
        Assert.DoesNotContain(OtherDevice, old.Desktop.OpenedLinks.Single().AbsoluteUri);
        young.Press("Bring it here");
        young.Picture("account-recover-empty");
        Enter(young, club, manager, "wrong-word-here");
        young.WaitFor("Club, manager and recovery word don't match.");
        young.Picture("account-recover-wrong");
        Enter(young, club.ToUpperInvariant(), $" {manager} ", word.Replace('-', ' '));
        young.WaitUntil(() => young.Scene == LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
        Assert.NotEqual(word, AuthenticationManager.Instance.RecoveryWord);
        young.WaitFor(AuthenticationManager.Instance.RecoveryWord);
        young.Pass(1);
        young.Picture("account-new-word");

        young.Desktop.DeviceId = device;
        using var last = young.StartAgain();
        last.PlayUntil(LoadSceneManager.TUTORIAL);
    }

    [Fact]
    public void The_club_on_this_device_neednt_be_brought_here()
    {
        using var game = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup());
        Enter(game, club, manager, word);
        game.WaitFor("This club is on this device already.");
    }

    [Fact]
    public void Whoever_takes_another_name_is_shown_what_recovers_his_club_now()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new ManagerNamePopup());
        game.Find<InputField>().Text = "Grace";
        game.Press("Confirm");
        game.WaitFor("Your old note doesn't fit the new name");
        Assert.NotNull(game.Find<Label>("Grace", within: nameof(RecoveryWordPopup)));
        game.Pass(1);
        game.Picture("account-new-name");
    }

    [Fact]
    public void A_manager_who_leaves_his_club_for_another_can_come_back()
    {
        using var first = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        first.Desktop.DeviceId = OtherDevice;
        using var second = first.StartAgain();
        second.PlayUntil(LoadSceneManager.HOME);
        var left = Notes();

        UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup());
        second.WaitFor(left.Word);
        second.Pass(1);
        second.Picture("account-recover-leaving");
        Enter(second, club, manager, word);
        second.WaitFor("You have logged in to a different account.");
        second.Pass(1);
        second.Picture("account-other-club");
        second.Press("Restart");
        second.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);

        UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup());
        Enter(second, left.Club, left.Manager, left.Word);
        second.Press("Restart");
        second.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(left.Club, UserManager.Instance.ClubData!.Name);
    }

    [Fact]
    public void A_server_that_dies_meanwhile_leaves_a_way_back()
    {
        using var game = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        game.Desktop.DeviceId = OtherDevice;
        using var young = game.StartAgain();
        young.PlayUntil(LoadSceneManager.TUTORIAL);
        AuthenticationManager.Instance.RecoverAccount(club, manager, word);
        young.StopServer();
        young.WaitFor("(Error Code: 1002)");
        young.StartServer();
        young.Press("Restart");

        // Whether the club had moved already, nobody knows; the word that its owner has, or the club itself, must be here.
        young.SkipLogo();
        young.WaitUntil(() => young.Scene is LoadSceneManager.TUTORIAL or LoadSceneManager.HOME);
        if (young.Scene == LoadSceneManager.TUTORIAL)
        {
            young.Press("I already have a club");
            Enter(young, club, manager, word);
            young.WaitUntil(() => young.Scene == LoadSceneManager.HOME);
        }
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
    }

    [Fact]
    public void Who_had_to_wait_can_try_the_same_word_again()
    {
        using var game = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        game.Desktop.DeviceId = OtherDevice;
        using var young = game.StartAgain();
        young.PlayUntil(LoadSceneManager.TUTORIAL);
        young.Press("I already have a club");
        for (var i = 0; i < 4; i++)
        {
            young.Clock.Advance(TimeSpan.FromMinutes(2));
            Enter(young, club, manager, "wrong-word-here");
            young.WaitFor("don't match");
        }
        Enter(young, club, manager, word);
        young.WaitFor(Localize("error_recovery_wait"));
        young.Clock.Advance(TimeSpan.FromMinutes(1));
        young.Press("Bring it here");
        young.WaitUntil(() => young.Scene == LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
    }

    /// <summary>The club is there after the next start, and the word that its owner has noted opens nothing any more.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_brings_his_club_and_hears_no_answer_is_shown_the_new_word(bool isWithFacebook)
    {
        using var game = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        game.Desktop.DeviceId = OtherDevice;
        using var second = game.StartAgain();
        second.PlayUntil(LoadSceneManager.HOME);
        if (isWithFacebook)
        {
            AuthenticationManager.Instance.AddFacebookToAccount(static _ => { });
            second.WaitUntil(static () => UserManager.Instance.UserData!.BindFBID);
        }
        BringFromElsewhere(second, club, manager, word);
        second.StopServer();
        AuthenticationManager.Instance.RecoverAccount(club, manager, word);
        second.WaitFor("(Error Code: 1002)");
        second.StartServer();
        second.Press("Restart");

        second.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
        Assert.NotEqual(word, AuthenticationManager.Instance.RecoveryWord);
        second.WaitFor(AuthenticationManager.Instance.RecoveryWord);
        using var third = second.StartAgain();
        third.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
    }

    [Fact]
    public void A_game_whose_club_was_taken_to_another_device_says_so()
    {
        using var game = TestGame.LoggedIn();
        var (club, manager, word) = Notes();
        BringFromElsewhere(game, club, manager, word);

        UserManager.Instance.CheckLeagueStatusChanged();
        game.WaitFor("Your club is now being played on another device.");
        game.Pass(1);
        game.Picture("account-moved-away");
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.TUTORIAL);
    }

    /// <summary>Brings it to the other device.</summary>
    private static void BringFromElsewhere(TestGame game, string club, string manager, string word)
    {
        var request = new NetworkCommunicationModel("AuthenticateByClubAndManagerName");
        request.AddValues(new { ClubName = club, ManagerName = manager, UID = OtherDevice, RecoveryWord = word });
        var moving = AskFromElsewhere(NetworkController.Instance.Servers[ServerSelect.Production].Socket, request);
        game.WaitUntil(() => moving.IsCompletedSuccessfully);
    }

    private static async Task AskFromElsewhere(Uri server, NetworkCommunicationModel request)
    {
        using var other = new ClientWebSocket();
        await other.ConnectAsync(server, CancellationToken.None);
        await other.SendAsync(NetworkSerialization.Serialize(request), WebSocketMessageType.Binary, true, CancellationToken.None);
        await other.ReceiveAsync(new byte[1000], CancellationToken.None);
    }

    private static (string Club, string Manager, string Word) Notes() =>
        (UserManager.Instance.ClubData!.Name, UserManager.Instance.UserData!.Name, AuthenticationManager.Instance.RecoveryWord);

    private static void Enter(TestGame game, string club, string manager, string word)
    {
        foreach (var (field, text) in new[] { ("club_name", club), ("manager_name", manager), ("recovery_word", word) })
        {
            game.Find<InputField>(field).Text = "";
            game.Type(text, into: field);
        }
        game.Press("Bring it here");
    }
}
