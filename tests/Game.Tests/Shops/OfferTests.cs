using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Shops;

/// <summary>What the home page, the adverts and the shop offer for a while. The tests begin on a Saturday.</summary>
public sealed class OfferTests
{
    private static UserData User => UserManager.Instance.UserData!;

    [Fact]
    public void An_offer_is_bought_from_the_home_page_and_then_gone()
    {
        using var game = TestGame.LoggedIn();
        game.WaitFor("Fresh weekend");
        game.Pass(1);
        game.Picture("offers-home");
        var (tokens, rest) = (User.goldCoin, User.recoveryPacks);
        game.Press("Starter pack");
        game.Pass(1);
        game.Picture("offers-popup");
        game.Press("Buy");
        game.WaitUntil(() => !game.Shows<SpecialPacksPopup>());
        game.Pass(5);
        Assert.Equal((tokens - 25, rest + 60), (User.goldCoin, User.recoveryPacks));
        Assert.False(game.Shows("Starter pack"));

        // The weekend ends while the game runs.
        game.Press("Fresh weekend");
        game.Pass(1);
        DataManager.Instance.SetServerTime(DataManager.Instance.ServerTime.Date.AddDays(2));
        game.Pass(0.1f);
        Assert.True(game.Shows("Expired"));
        Assert.False(game.Find<TextButton>("Buy").Interactable);
        game.Press("close");
        game.Pass(1);
        Assert.False(game.Shows("Fresh weekend"));
    }

    [Fact]
    public void A_video_brings_cash_once_a_day()
    {
        using var game = TestGame.LoggedIn();
        var money = User.money;
        game.WaitFor("25K for you");
        game.Pass(1);
        game.Press("25K for you");
        game.WaitUntil(() => !game.Shows("K for you"));
        Assert.Equal(money + 25, User.money);
    }

    /// <summary>After the second video it is claimed by itself, once.</summary>
    [Fact]
    public void A_tripled_present_cant_be_claimed_again()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.ClubShop);
        game.Press("Open it");
        game.Press("Get ×2");
        game.WaitFor("Next video in");
        game.OnServer(static work => work.Get<Server.Account.ManagerAccount>(User.ID).User.NextVideo = default);
        User.NextVideo = default;
        UserManager.Instance.TellChange();
        game.Press("Get ×3");
        game.WaitFor("×3");
        while (game.Shows<ClubShopSponsorRewardPopup>())
        {
            Assert.DoesNotContain(game.Find<ClubShopSponsorRewardPopup>().All<TextButton>(), static button => button is { Text: "Claim", Interactable: true });
            game.Frames(1);
        }
        Assert.Equal(1, User.SponsorRewardClaimCount);
    }

    [Theory]
    [InlineData(null, "Starter pack", "Fresh weekend")]
    [InlineData("Pack\r\nNew Year Pack,1/1/2026,12/31/2026,", "Starter pack", "Happy New Year!")]
    [InlineData("\"\r\n,,,\r\nHalloween,99/99/9999,x\r\n", "Starter pack", null)]
    public void One_advert_a_day_tells_of_what_is_on_offer(string? sheet, string first, string? second)
    {
        using var today = TestGame.LoggedIn();
        today.PublishSheet("SpecialPackConfig", sheet);
        today.OnServer(static work => work.Get<Server.Account.ManagerAccount>(User.ID).User.JoinDate -= TimeSpan.FromDays(1));
        using var later = today.StartAgain();
        Assert.Equal(first, FindAdvert(later));
        later.OnServer(static work => work.Get<Server.Account.ManagerAccount>(User.ID).User.SpecialOfferBought["welcomepack"] = 1);
        using var evening = later.StartAgain();
        Assert.Equal(second, FindAdvert(evening));
        if (second is null) return;
        var lastDay = evening.Stage.Services.Preferences.GetText(PackAdvert.LastDay);
        using var night = evening.StartAgain();
        Assert.Null(FindAdvert(night, lastDay));
    }

    [Theory]
    [InlineData("Black Friday", "Black Friday Pack,1/1/2026,12/31/2026,", 1024, 768)]
    [InlineData("Thanksgiving", "Thanksgiving Pack,1/1/2026,12/31/2026,", 1080, 1920)]
    [InlineData("Healthy weekend", "Weekends Pack,3/13/2026,3/15/2026,2", 1024, 768)]
    public void The_names_of_feasts_have_room_on_the_home_page(string feast, string campaign, int width, int height)
    {
        using var before = TestGame.LoggedIn();
        before.PublishSheet("SpecialPackConfig", $"Pack\r\n{campaign}");
        using var game = before.StartAgain();
        game.Resize(width, height);
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor(feast);
        game.Pass(1);
        game.Picture($"offers-{feast}");
        Assert.DoesNotContain(game.CutTexts, text => text.Contains(feast));

        // The fewer offers there are, the larger are their pictures.
        (User.SpecialOfferBought["welcomepack"], User.HomePageRewardClaimCount) = (1, int.MaxValue);
        UserManager.Instance.TellChange();
        game.WaitUntil(() => !game.Shows("Starter pack"));
        game.Pass(1);
        game.Picture($"offers-{feast}-few");
        Assert.DoesNotContain(game.CutTexts, text => text.Contains(feast));
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Offers_hold_their_texts(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitFor(Localize("weekend_pack_1"));
        Look("home");
        SpecialPacksPopup.Open();
        Look("packs");
        game.Press(Localize("weekend_pack_1"), within: nameof(SpecialPacksPopup));
        Look("weekend");
        UIManager.inst!.DespawnAllPopup();
        game.Pass(1);
        UIManager.inst.Show(new StarterPackAdsPopup(SpecialOffer.FindAll()[0]));
        Look("advert");
        UIManager.inst.DespawnAllPopup();
        game.Pass(1);
        IPageMenu.Current!.OpenPage(Page.ClubShop);
        game.WaitFor(Localize("sponsor_reward_claim"));
        Look("deals");
        game.Press(Localize("sponsor_reward_claim"));
        Look("sponsor");
        game.Press(Localize("getx", 2));
        Look("sponsor-doubled");
        game.Press(Localize("claim"));
        game.WaitUntil(() => !game.Shows<ClubShopSponsorRewardPopup>());
        Look("sponsor-extra");
        Assert.Equal(1, User.SponsorRewardClaimCount);

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"offers-{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }

    /// <summary>The title of the advert when he comes back to the home page; null when there was none.</summary>
    private static string? FindAdvert(TestGame game, string lastDay = "")
    {
        game.PlayUntil(LoadSceneManager.HOME);
        game.Stage.Services.Preferences.Set(PackAdvert.LastDay, lastDay);
        game.Pass(4);
        game.Frames(5);
        Assert.False(UIManager.inst!.HasActivePopup);
        game.ComeHome();
        game.Pass(4);
        game.Frames(5);
        var adverts = game.Stage.Nodes(includeHidden: false).OfType<BasePopup>().ToList();
        if (adverts.Count > 0) game.Press("close");
        game.Pass(4);
        Assert.False(UIManager.inst!.HasActivePopup);
        return adverts.SingleOrDefault()?.First<PopupFrame>()!.Title;
    }
}
