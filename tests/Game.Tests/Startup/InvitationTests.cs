using Quendrix.Engine.Input;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Model.Account;
using Quendrix.Server.Account;

namespace Quendrix.Game.Tests.Startup;

public class InvitationTests
{
    [Fact]
    public void Who_follows_a_link_becomes_the_trainee_of_its_manager()
    {
        using var game = new TestGame();
        var mentor = Guid.NewGuid();
        game.OnServer(work => work.Add(mentor, new ClubData { ID = mentor, ManagerLevel = 50 }));
        Invite(new Invitation("link", IsReinstall: false, new Dictionary<string, string> { ["MentorClubID"] = $"{mentor}", ["Gold"] = "5" }));

        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(mentor, UserManager.Instance.ClubData!.MentorClubID);
        Assert.Equal("link|5|0|0|0|0", game.Stage.Services.Preferences.GetText("ReferralData"));
        Assert.Equal($"{UserManager.Instance.UserData!.ID}", game.Stage.Services.Preferences.GetText("ReferralUserID"));
    }

    /// <summary>His present is still his, and he isn't explained what he knows.</summary>
    [Fact]
    public void Who_hears_no_answer_when_he_founds_his_club_misses_nothing()
    {
        using var game = new TestGame();
        Invite(new Invitation("link", IsReinstall: false, new Dictionary<string, string> { ["Gold"] = "5" }));
        game.PlayUntil(LoadSceneManager.REGISTER);
        var device = game.Desktop.DeviceId;
        game.OnServer(work => Registration.Register(work, device, "Ada", nation: null));
        game.StopServer();
        game.WaitFor("(Error Code: 1002)");
        game.StartServer();
        game.Press("Restart");

        game.SkipLogo();
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        Assert.Equal("Ada", UserManager.Instance.UserData!.Name);
        Assert.Equal($"{UserManager.Instance.UserData!.ID}", game.Stage.Services.Preferences.GetText(Invitation.referralUserIDKey));
        game.Pass(10);
        Assert.False(game.Shows(Localize("help_fan_answer")));
    }

    [Fact]
    public void A_mistyped_code_can_be_corrected()
    {
        using var game = TestGame.LoggedIn();
        var mentor = Guid.NewGuid();
        game.OnServer(work => work.Add(mentor, new ClubData { ID = mentor, ManagerLevel = 50, ManagerName = "Mira Tester" }));
        UIManager.inst!.Show(new EnterInvitationPopup());
        game.Type($"{Guid.NewGuid()}", into: "invitation_code");
        game.Press(Localize("confirm"));
        game.WaitFor("Nobody was found");
        game.Picture("invitation-mistyped");
        game.Press("invitation_code");
        game.Key(Key.A, command: true);
        game.Type($"{mentor}");
        game.Press(Localize("confirm"));
        game.WaitFor("Mira Tester will be your mentor.");
        Assert.Equal($"{mentor}", game.Stage.Services.Preferences.GetText(Invitation.mentorClubIDKey));
    }

    [Theory]
    [InlineData("1.0.0,Online,Online,Online,,On", "link", true)]
    [InlineData("1.0.0,Online,Online,Online,,On", "", false)]
    [InlineData("1.0.0,Online,Online,Online,,Off", "link", false)]
    [InlineData("1.0.0,Online,Online,Online", "link", false)]
    public void Links_that_dont_count_leave_nothing_behind(string sheet, string token, bool isReinstall)
    {
        using var game = new TestGame();
        game.PublishSheet("SupportedVersion", sheet);
        Invite(new Invitation(token, isReinstall, new Dictionary<string, string> { ["MentorClubID"] = $"{Guid.NewGuid()}" }));

        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(Guid.Empty, UserManager.Instance.ClubData!.MentorClubID);
        Assert.False(game.Stage.Services.Preferences.Has("ReferralData"));
    }

    private static void Invite(Invitation invitation) => GameServices.Instance.InvitationLinks = new LocalInvitationLinks(invitation);
}
