using Quendrix.Game.Core;
using Quendrix.Game.Rewards;
using Quendrix.Game.Startup;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Rewards;

public class DailyRewardPopupTests
{
    private static UserData User => UserManager.Instance.UserData!;

    [Theory]
    [InlineData("Claim", 100, 100)]
    [InlineData("Get ×", 200, 300)]
    public void Who_comes_back_gets_a_reward_once_a_day(string button, int least, int most)
    {
        using var first = new TestGame();
        first.PlayUntil(LoadSceneManager.HOME);
        first.Pass(2);
        Assert.False(first.Shows<DailyRewardPopup>());
        var money = User.money;

        using var game = first.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Your reward for today");
        game.Pass(0.5f);
        game.Picture("daily-reward");
        game.Press(button);
        game.Pass(0.8f);
        game.Picture($"daily-reward-{least}");
        game.Pass(8);
        Assert.False(game.Shows<DailyRewardPopup>());
        Assert.InRange(User.money - money, least, most);
        money = User.money;

        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        later.Pass(3);
        Assert.False(later.Shows<DailyRewardPopup>());
        Assert.Equal(money, User.money);
    }
}
