using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Rewards;
using Quendrix.Game.Rewards.Achievements;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tests.Home;

public class FirstDaysTests
{
    /// <summary>On his second day a new manager is greeted by the day's reward. What he has achieved and offers wait until he turns to them.</summary>
    [Fact]
    public void Nothing_walls_off_the_second_day()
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

        game.Stage.Services.Preferences.Delete(FacebookHelper.FACEBOOK_POPUP_REMINDER);

        var met = new List<Type?> { FindInterruption() };
        foreach (var page in new[] { Page.Squad, Page.Home, Page.Squad, Page.Home, Page.Training, Page.Home, Page.Squad, Page.Home, Page.Squad, Page.Home })
        {
            IPageMenu.Current!.OpenPage(page);
            game.WaitUntil(() => IPageMenu.Current.CurrentPage == page);
            met.Add(FindInterruption());
        }
        Assert.Equal(typeof(DailyRewardPopup), met[0]);
        Assert.All(met.Where(static (_, i) => i % 2 == 1), Assert.Null);
        Assert.Equal([typeof(AchievementUnlockPopup), typeof(ConnectToFaceBookPopup), typeof(EventPackAdsPopup), typeof(StarterPackAdsPopup)],
            met.Skip(1).OfType<Type>().Select(static type => type == typeof(WeekendPackAdsPopup) ? typeof(EventPackAdsPopup) : type)
                .OrderBy(static type => type.Name));

        Type? FindInterruption()
        {
            game.Pass(4);
            game.WaitForAnswers();
            game.Frames(5);
            var popups = UIManager.inst!.Popups.ToList();
            if (popups.Count == 0) return null;
            var popup = Assert.Single(popups);
            popup.Dismiss();
            game.Pass(4);
            Assert.Empty(UIManager.inst.Popups);
            return popup.GetType();
        }
    }
}
