using Quendrix.Game.Cup.Board;
using Quendrix.Game.Ui;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Tests.Cup;

public class DailyRewardTests
{
    [Fact]
    public void A_big_reward_is_shown_by_a_stroke_that_breaks_the_screen()
    {
        using var game = TestGame.LoggedIn();
        var isClosed = false;
        UIManager.inst!.Show(new CupDailyRewardPopup(new DailyCupReward { Cash = 500, EnergyCards = 2 }, isGetX2: true, () => isClosed = true));
        game.Pass(5.5f);
        game.Picture("cup-batting");
        game.WaitFor("Doubled!");
        game.Pass(1);
        game.Picture("cup-big-reward");
        Assert.True(game.Shows("1M"));
        game.Press("Done");
        Assert.True(isClosed);
    }
}
