using Quendrix.Engine.Text;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Rewards;
using Quendrix.Game.Ui;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Tests.Rewards;

public sealed class PrizeLookTests
{
    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void Prizes_of_the_alliance_are_handed_over(string language)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        Look("league", GrantingRewardPopup.ForLeague(1, new Goods { Tokens = 20, RestPacks = 10 }));
        Look("league-nothing", GrantingRewardPopup.ForLeague(4, default));
        Look("caps", GrantingRewardPopup.ForCaps(isOrange: true, 3, new Goods { Tokens = 15 }));

        void Look(string name, GrantingRewardPopup popup)
        {
            UIManager.inst!.Show(popup);
            game.Pass(0.8f);
            game.Picture($"prize-{name}-appears-{language}");
            game.Pass(1.4f);
            game.Picture($"prize-{name}-{language}");
            Assert.Empty(game.CutTexts);
            game.Press(Localize("ok"));
            game.Pass(0.5f);
        }
    }
}
