using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Rewards;

public class DailyRewardPopupTests
{
    private static UserData User => UserManager.Instance.UserData!;

    [Theory]
    [InlineData("Claim", 50, 50)]
    [InlineData("Get ×", 100, 150)]
    public void Each_day_has_a_reward_that_can_be_claimed_once(string button, int least, int most)
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Your reward for today");
        var money = User.money;
        game.Pass(0.5f);
        game.Picture("daily-reward");
        game.Press(button);
        game.WaitUntil(() => User.money > money);
        game.Pass(1.2f);
        Assert.Equal(most > 50, game.Find<DailyRewardPopup>().First<Badge>() is not null);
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

    [Fact]
    public void Whoever_leaves_while_it_is_celebrated_has_it_too()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("Your reward for today");
        game.Pass(1);
        var money = User.money;
        game.Find<TextButton>("Claim").Click();
        game.WaitUntil(() => User.money > money);
        game.Key(Key.Escape);
        game.Pass(2);
        Assert.False(game.Shows<DailyRewardPopup>());
    }
}
