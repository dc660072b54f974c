using Quendrix.Game.Core;
using Quendrix.Game.Social.Rating;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tests.Rewards;

public class TournamentRewardPopupTests
{
    [Theory]
    [InlineData(1, 50, 3000, "Your club has won the league!")]
    [InlineData(3, 20, 1500, "finished 3rd in the league and wins a prize")]
    [InlineData(11, 0, 0, "finished 11th in the league. The first eight win a prize.")]
    public void A_manager_hears_how_the_season_ended(int place, int tokens, int cash, string text)
    {
        using var before = TestGame.LoggedIn();
        before.Pass(1);
        var (club, had) = (UserManager.Instance.ClubData!.ID, UserManager.Instance.UserData!);
        before.OnServer(work =>
        {
            var known = work.Get<ClubData>(club);
            known.HasTournamentRewardToClaim = true;
            known.ClubLevel = 2;
            known.TournamentReward = new TournamentRewardData { Place = place, Level = place <= 3 ? 1 : 2, TokenPrice = tokens, CashPrice = cash };
        });
        before.Stage.Services.Preferences.Set("RateUsPlayMinute", 120);
        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);

        game.WaitFor(text);
        Assert.Equal(place <= 3, game.Shows("The new season is played at level 2."));
        game.Pass(1);
        game.Picture($"season-prize-{place}");
        var has = UserManager.Instance.UserData!;
        Assert.Equal((had.goldCoin + tokens, had.money + cash), (has.goldCoin, has.money));

        Assert.Equal($"{had.goldCoin}", game.Find<CountPill>("Token").Text);

        game.Pass(1.8f);
        Assert.Equal($"{had.goldCoin}", game.Find<CountPill>("Token").Text);
        game.Press("OK");
        game.Pass(0.3f);
        if (tokens > 0) game.Picture("season-prize-flies");
        game.Pass(6);
        Assert.True(game.Shows($"{has.goldCoin}") && !game.Shows<RateUsPopup>());
        game.ComeHome();
        game.Pass(1);
        Assert.False(UserManager.Instance.ClubData!.HasTournamentRewardToClaim);
        Assert.Equal(place <= 8, game.Shows<RateUsPopup>());
    }
}
