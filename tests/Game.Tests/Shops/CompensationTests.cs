using Quendrix.Game.Core;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Shops;

/// <summary>The makers of the game give something to all managers.</summary>
public sealed class CompensationTests
{
    private const string Sheet = "CompensateName,Title,Message,StartDate,EndDate,Token,RestPack\r\n" +
        "outage,Sorry for the wait!,\"Our server was away on Friday, and so were your matches.\",3/1/2026,3/31/2026,5,20\r\nlate,Later,,4/1/2026,4/2/2026,9,0";

    private static UserData User => UserManager.Instance.UserData!;

    [Fact]
    public void A_gift_is_told_once_and_counted_once()
    {
        using var before = TestGame.LoggedIn();
        var (tokens, rest) = (User.goldCoin, User.recoveryPacks);
        before.PublishSheet("Compensation", Sheet);
        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Sorry for the wait!");
        game.Pass(1);
        game.Picture("compensation");
        game.Press("Thank you");
        game.Pass(5);
        Assert.Equal((tokens + 5, rest + 20), (User.goldCoin, User.recoveryPacks));
        Assert.False(game.Shows<CompensatePopup>());

        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        later.Pass(5);
        Assert.False(later.Shows<CompensatePopup>());
        Assert.Equal(tokens + 5, User.goldCoin);
    }

    /// <summary>The game ended between the server's answer and the popup.</summary>
    [Fact]
    public void A_gift_that_nobody_was_told_of_is_told_after_the_next_login()
    {
        using var before = TestGame.LoggedIn();
        before.PublishSheet("Compensation", Sheet);
        var claimed = new CompensationSaveData { userID = User.ID };
        claimed.AddClaimedCompensation("gone from the sheet", hasAlreadyShownPopup: false);
        claimed.AddClaimedCompensation("outage", hasAlreadyShownPopup: false);
        var folder = before.Stage.Services.DataFolder + "/Compensation/";
        Assert.True(SaveHelper.TrySave(folder, folder + "Compensation.cpm", claimed));
        var tokens = User.goldCoin;
        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Sorry for the wait!");
        Assert.Equal(tokens, User.goldCoin);
    }

    [Fact]
    public void A_gift_told_after_a_promotion_names_what_was_paid_before()
    {
        using var before = TestGame.LoggedIn();
        before.PublishSheet("Compensation", "CompensateName,Title,Message,StartDate,EndDate,Cash\r\noutage,Sorry!,,3/1/2026,3/31/2026,1");
        var money = User.money;
        ConfirmPopup.Ask("Busy", "He is reading something else.", static () => { });
        CompensationManager.Instance.Run(CompensationManager.Instance.StartCompensationProcess());
        before.WaitUntil(() => User.money > money);
        var received = User.money - money;
        Assert.False(before.Shows<CompensatePopup>());
        before.OnServer(static work => work.Get<ClubData>(UserManager.Instance.ClubData!.ID).ClubLevel = 5);
        using var promoted = before.StartAgain();
        promoted.PlayUntil(LoadSceneManager.HOME);
        promoted.WaitFor("Sorry!");
        Assert.True(promoted.Shows(received.FormatNumberToMillions(isPositiveOnly: true)));
    }

    [Fact]
    public void Who_was_invited_by_a_mentor_gets_a_present()
    {
        using var before = TestGame.LoggedIn();
        var preferences = before.Stage.Services.Preferences;
        preferences.Set("ReferralData", "link|5000|0|0|0|0");
        preferences.Set("ReferralUserID", $"{User.ID}");
        before.OnServer(static work => work.Get<ClubData>(UserManager.Instance.ClubData!.ID).MentorClubID = Guid.NewGuid());
        var tokens = User.goldCoin;
        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(() => User.goldCoin == tokens + 20);
        game.Pass(1);
        game.Picture("invitation-present");
        Assert.False(game.Stage.Services.Preferences.Has("ReferralData"));
    }
}
