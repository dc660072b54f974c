using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Shops;

/// <summary>A manager gets more of what he lacks.</summary>
public sealed class ItemShopTests : IDisposable
{
    private readonly TestGame game = TestGame.LoggedIn();

    private static UserData User => UserManager.Instance.UserData!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_pack_is_bought_once_after_a_question()
    {
        Have(tokens: 30);
        var health = User.healthPacks;
        game.Press("Health");
        game.Pass(1);
        game.Press("HealthPack5");
        game.Pass(1);
        game.Press("Cancel");
        game.Pass(1);
        game.Press("HealthPack5");
        game.Pass(1);
        var confirm = game.Find<TextButton>("Confirm");
        confirm.Click();
        confirm.Click();
        game.WaitUntil(() => !game.Shows<ItemPackPopup>());
        game.Pass(3);
        Assert.Equal((health + 5, 22), (User.healthPacks, User.goldCoin));
        Assert.Equal($"{health + 5}", game.Find<CountPill>("Health").Text);
        Assert.Contains("\"totalGBarSpent\":\"8\"", File.ReadAllText(Path.Combine(game.Folder, "analytics.txt")));
    }

    [Fact]
    public void A_question_is_gone_when_one_has_looked_at_other_packs()
    {
        game.Press("Health");
        game.Pass(1);
        game.Press("HealthPack5");
        game.Pass(1);
        game.Press(Localize("rest_packs"));
        game.Press(Localize("health_packs"));
        game.Pass(1);
        Assert.False(game.Shows("Confirm"));
        game.Press("HealthPack5");
    }

    [Fact]
    public void Who_lacks_tokens_is_led_to_what_earns_them()
    {
        Have(tokens: 3);
        game.Press("Money");
        game.WaitFor("With its tickets, a win pays your club about 264K, a defeat 78K");
        game.Press("Cash5");
        game.Pass(1);
        game.Press("Confirm");
        game.Pass(1);
        Assert.True(game.Shows("You need 7 more"));
        game.Press("cup");
        game.WaitFor("1-hour cup");
        Assert.False(game.Shows<ItemPackPopup>() || game.Shows<TokenPackPopup>());
        Assert.Equal(3, User.goldCoin);
    }

    [Fact]
    public void A_video_earns_a_pack_and_leaves_the_shop_open()
    {
        var rest = User.recoveryPacks;
        game.Press("Rest");
        game.Pass(1);
        game.Press("Get free");
        game.WaitUntil(() => User.recoveryPacks > rest);
        game.Pass(2);
        Assert.Equal((rest + 5, true), (User.recoveryPacks, game.Shows<ItemPackPopup>()));
    }

    [Theory]
    [InlineData("error_cash", "Money")]
    [InlineData("error_tokens", "How to earn tokens")]
    [InlineData("error_not_enough_packs", "Your club has")]
    public void A_refusal_for_want_of_something_leads_to_the_shop(string error, string seen)
    {
        ServerError.Tell(error);
        game.Pass(1);
        game.Press("Get more");
        game.Pass(1);
        Assert.True(game.Shows(seen));
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Both_shops_hold_their_texts(string language, int width, int height)
    {
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        foreach (var type in new[] { IconType.Money, IconType.Health, IconType.Morale, IconType.Rest })
        {
            Purse.GetMore(type);
            Look($"shop-{type}");
        }
        game.Find<TextButton>("RestPack20").Click();
        Look("shop-confirm");
        inst!.DespawnAllPopup();
        game.Pass(1);
        Purse.GetMore(IconType.Token);
        Look("shop-tokens");
        game.Press(Localize("free_tokens"));
        Look("shop-tokens-free");

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    private void Have(int tokens)
    {
        game.OnServer(work => work.Get<Server.Account.ManagerAccount>(User.ID).User.goldCoin = tokens);
        User.goldCoin = tokens;
        UserManager.Instance.TellChange();
    }
}
