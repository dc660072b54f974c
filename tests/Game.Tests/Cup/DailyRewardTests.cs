using Quendrix.Game.Core;
using Quendrix.Game.Cup.Board;
using Quendrix.Game.Rewards.Achievements;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Rewards;
using Quendrix.Server.Cup;

namespace Quendrix.Game.Tests.Cup;

public class DailyRewardTests
{
    [Fact]
    public void A_big_reward_is_shown_by_a_stroke_that_breaks_the_screen()
    {
        using var game = TestGame.LoggedIn();
        game.Pass(1);
        var isClosed = false;
        UIManager.inst!.Show(new CupDailyRewardPopup(new DailyCupReward { Cash = 500, EnergyCards = 2 }, isGetX2: true, () => isClosed = true));
        UserManager.Instance.UserData!.recoveryPacks += 4;
        UserManager.Instance.TellChange();
        game.Pass(5.5f);
        game.Picture("cup-batting");
        game.WaitFor("Doubled!");
        game.Pass(1);
        game.Picture("cup-big-reward");
        Assert.True(game.Shows("1M") && game.Find<CountPill>("Rest").Text == "20");
        game.Press("Done");
        Assert.True(isClosed && game.Find<CountPill>("Rest").Text == "20");
        game.Pass(2.5f);
        Assert.Equal("24", game.Find<CountPill>("Rest").Text);
    }

    [Fact]
    public void A_win_is_seen_on_the_path_before_an_achievement_that_it_has_brought()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Pass(1);
        UIManager.inst!.Show(new MessagePopup("The match", "You have won."));
        game.Pass(1);
        game.OnServer(static work => Win(work.Get<ClubData>(UserManager.Instance.ClubData!.ID), work.ManagerOf(UserManager.Instance.ClubData.ID)!.User));
        Win(UserManager.Instance.ClubData!, UserManager.Instance.UserData!);
        UserManager.Instance.TellChange();
        game.Press("OK");
        game.Clock.Advance(TimeSpan.FromMinutes(1));

        game.WaitUntil(() => game.Shows("You have earned") || game.Shows<AchievementUnlockPopup>(), what: "what the win has brought");
        Assert.False(game.Shows<AchievementUnlockPopup>());
        game.ComeHome();
        game.WaitUntil(game.Shows<AchievementUnlockPopup>);

        static void Win(ClubData club, UserData user)
        {
            club.CupDailyWin = club.DailyCupRewardData[0].CurrentWin = 1;
            user.Achievements[DataManager.Instance.Achievements[0].ID] = AchievementStatus.Unlocked;
        }
    }

    [Fact]
    public void Who_has_claimed_all_of_the_day_still_sees_his_wins()
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work =>
        {
            var club = work.Get<ClubData>(UserManager.Instance.ClubData!.ID);
            DailyBoard.Open(work, club);
            (club.CupDailyWin, club.DailyCupRewardData) = (19, []);
        });
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("Today's wins: 19");
        game.Picture("cup-all-claimed");
        Assert.True(game.Shows("18") && game.Shows("21"));

        game.OnServer(static work => work.Get<ClubData>(UserManager.Instance.ClubData!.ID).CupDailyWin++);
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor("Today's wins: 20");
        game.Pass(1);
        Assert.True(game.Shows("22"));
    }
}
