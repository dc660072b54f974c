using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Social;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

public sealed class MentorTests
{
    [Fact]
    public void A_trainee_knows_his_mentor_and_keeps_what_he_has_earned_when_that_one_leaves()
    {
        using var game = Open(static (work, club) => (club.MentorClubID, club.ManagerLevel) = (Neighbours.Of(work)[5].Club, 2));
        game.WaitFor(Localize("have_a_mentor"));
        game.Pass(1);
        game.Picture("mentor");
        var (own, tokens) = (UserManager.Instance.ClubData!.ID, UserManager.Instance.UserData!.goldCoin);
        game.OnServer(work => work.Get<ClubData>(own).MentorClubID = Guid.NewGuid());
        game.Press(Localize("friendlist"));
        game.Press(Localize("mentor"));
        game.WaitFor(Localize("mentor_left"));
        game.Pass(1);
        game.Picture("mentor-left");
        Assert.Equal((tokens + 10, false), (UserManager.Instance.UserData.goldCoin, UserManager.Instance.ClubData.HasUncliamedReferralReward));
    }

    [Fact]
    public void A_mentor_invites_with_a_code_and_wins_a_jersey()
    {
        using var game = Open(static (_, club) =>
        {
            (club.ManagerLevel, club.ReferralProgress[ReferralProgressionType.HaveTrainees]) = (8, 5);
            club.ReferralRewards["MentorHaveTrainees1"] = true;
        });
        game.Press(Localize("invite_trainee"));
        game.Pass(1);
        game.Picture("invitation-code");
        game.Press(Localize("copy_code"));
        Assert.Equal($"{UserManager.Instance.ClubData!.ID}", game.Stage.Services.Desktop.ClipboardText);
        game.Press(Localize("rewards"));
        game.Press(Localize("claim"));
        game.WaitFor("Saffron");
        game.Press(Localize("great"));
        Assert.Equal(1, UserManager.Instance.ClubData.GetJerseyOwnedById("P2"));
    }

    [Fact]
    public void A_mentor_sees_his_trainee_come()
    {
        using var game = Open(static (_, club) => club.ManagerLevel = 8);
        var (own, name) = (UserManager.Instance.ClubData!.ID, "");
        game.OnServer(work =>
        {
            var trainee = work.Get<ClubData>(Neighbours.Of(work)[5].Club);
            name = trainee.Name;
            Mentors.Join(work, trainee, own);
        });
        game.Pass(65);
        game.WaitFor(name);
        Assert.True(UserManager.Instance.ClubData.HasUncliamedReferralReward);
    }

    [Fact]
    public void Who_does_nothing_at_home_hears_of_each_trainee()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.OnServer(work => work.Get<ClubData>(own).ManagerLevel = 8);
        for (var count = 1; count <= 3; count++)
        {
            game.OnServer(work => Mentors.Join(work, work.Get<ClubData>(Neighbours.Of(work)[count].Club), own));
            game.Pass(65);
            game.WaitForAnswers();
            Assert.Equal(count, UserManager.Instance.ClubData.TraineeClubsID.Count);
        }
    }

    private static TestGame Open(Action<Work, ClubData> prepare)
    {
        var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.ID;
        game.OnServer(work =>
        {
            prepare(work, work.Get<ClubData>(own));
            Referrals.Count(work, own);
        });
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.WaitFor(Localize("friends_of", 0, 50));
        game.Press(Localize("mentor"));
        return game;
    }
}
