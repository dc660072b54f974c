using Quendrix.Game.Core;
using Quendrix.Game.Rewards;
using Quendrix.Game.Rewards.Achievements;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tests.Home;

public class FirstDaysTests
{
    /// <summary>On his second day a new manager is greeted by a reward, what he has achieved and an offer.</summary>
    [Fact]
    public void Greetings_come_one_after_the_other()
    {
        using var first = new TestGame();
        first.PlayUntil(LoadSceneManager.HOME);
        first.OnServer(static work =>
        {
            var user = work.Get<Server.Account.ManagerAccount>(UserManager.Instance.UserData!.ID).User;
            foreach (var achievement in Server.Balance.Achievements.All.Take(3))
                user.Achievements[achievement.ID] = AchievementStatus.Unlocked;
        });
        first.Clock.Advance(TimeSpan.FromDays(1));
        using var game = first.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.Stage.Services.Preferences.Delete(PackAdvert.LastDay);

        var greetings = new List<Type>();
        for (var quiet = 0; quiet < 60; quiet++)
        {
            game.Pass(0.1f);
            if (UIManager.inst!.Popups.Where(static popup => popup.IsOpen).ToList() is not { Count: > 0 } popups) continue;
            greetings.Add(Assert.Single(popups).GetType());
            game.Pass(1);
            Assert.Single(UIManager.inst.Popups);
            UIManager.inst.DismissTopPopup();
            quiet = 0;
        }
        Assert.Equal(typeof(DailyRewardPopup), greetings[0]);
        Assert.Single(greetings, typeof(AchievementUnlockPopup));
        Assert.Single(greetings, typeof(StarterPackAdsPopup));
    }
}
