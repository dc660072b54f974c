using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tests.Ui;

public sealed class RewardPopupTests
{
    /// <summary>Tokens come twice, by two popups of which the second waits for its turn.</summary>
    [Fact]
    public void What_was_won_is_counted_once_as_its_popup_closes()
    {
        using var game = TestGame.LoggedIn();
        game.Pass(1);
        var user = UserManager.Instance.UserData!;
        Assert.Equal((60, 20), (user.goldCoin, user.recoveryPacks));
        UIManager.inst!.Show(new RewardItemPopup(new Goods { Tokens = 5, RestPacks = 3 }));
        UIManager.inst.Show(new RewardItemPopup(new Goods { Tokens = 7 }));
        (user.goldCoin, user.recoveryPacks) = (72, 23);
        UserManager.Instance.TellChange();

        game.Pass(2);
        Assert.True(game.Shows("All this is yours!") && game.Shows("60") && game.Shows("20"));
        game.Press("OK");
        game.Pass(3);
        Assert.True(game.Shows("New tokens: 7") && game.Shows("65") && game.Shows("23"));
        // It leaves by itself.
        game.Pass(4);
        Assert.True(game.Shows("72"));
        game.Pass(5);
        Assert.True(game.Shows("72") && game.Shows("23") && !game.Shows<RewardPopup>());
    }

    [Theory]
    [InlineData(null)]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void A_claimed_reward_stays_for_a_moment_at_least(Key? key)
    {
        using var game = TestGame.LoggedIn();
        game.Pass(1);
        UIManager.inst!.Show(new ClaimedRewardPopup(new Goods { Tokens = 5 }));
        game.Pass(0.5f);
        Answer();
        Assert.True(game.Shows<ClaimedRewardPopup>());
        game.Pass(1);
        Answer();
        game.Pass(0.5f);
        Assert.False(game.Shows<ClaimedRewardPopup>());

        void Answer()
        {
            if (key is { } pressed) game.Key(pressed);
            else game.Press(300, 900);
        }
    }
}
