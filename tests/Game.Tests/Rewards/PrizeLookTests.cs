using Quendrix.Game.Core.Localization;
using Quendrix.Game.Rewards;
using Quendrix.Game.Rewards.Levels;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Tests.Rewards;

public sealed class PrizeLookTests
{
    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void Prizes_hold_their_texts(string language)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        Look("league", GrantingRewardPopup.ForLeague(1, new Goods { Tokens = 20, RestPacks = 10 }));
        Look("league-nothing", GrantingRewardPopup.ForLeague(4, default));
        Look("caps", GrantingRewardPopup.ForCaps(isOrange: true, 3, new Goods { Tokens = 15 }));
        var much = new Goods { Cash = 12_500, Tokens = 1031, HealthPacks = 100, MoralePacks = 100, RestPacks = 250 };
        Look("level", new ManagerLevelUpPopup(10, much));
        Look("gift", new CompensatePopup(new CompensationSingleReceivedData(""), much));
        Look("claimed", new ClaimedRewardPopup(much));

        void Look(string name, BasePopup popup)
        {
            UIManager.inst!.Show(popup);
            game.Pass(0.8f);
            game.Picture($"prize-{name}-appears-{language}");
            game.Pass(1.4f);
            game.Picture($"prize-{name}-{language}");
            Assert.Empty(game.CutTexts);
            popup.Dismiss();
            game.Pass(0.5f);
        }
    }
}
