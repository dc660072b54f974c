using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Rating;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Tests.Social;

public sealed class RatingTests
{
    private static readonly List<List<string>> sheet =
        [["Platform", "Popup", "Button"], ["Windows", "Enable", "off"], ["Country", "Hours"], ["Any", "2"], ["India", "0"], ["Nepal", "-"]];

    [Theory]
    [InlineData("IND", 0)]
    [InlineData("NPL", null)]
    [InlineData("THA", 2)]
    public void Each_country_has_its_hours(string country, int? hours) =>
        Assert.Equal(new RateUsSettings(IsPopupEnabled: true, IsButtonEnabled: false, hours), RateUsSettings.Read(sheet, country));

    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void After_a_success_a_manager_is_asked_once_a_day(string language)
    {
        using var game = TestGame.LoggedIn();
        game.Stage.Services.Preferences.Set("RateUsPlayMinute", 120);
        game.Pass(3);
        LocalizationManager.Instance.SetLanguage(language);
        UserManager.Instance.ClubData!.ClubLevel = 2;
        Win(place: 6);
        Assert.False(game.Shows<RateUsPopup>());
        Win(place: 5);
        game.WaitUntil(game.Shows<RateUsPopup>);
        game.Pass(1);
        game.Picture($"rating-{language}");

        game.Press(Localize("rate_us_later"));
        game.WaitUntil(game.Shows<RateUsImprovementPopup>);
        game.Press(Localize("rate_us_improve_choice2"));
        game.Pass(1);
        game.Picture($"rating-missing-{language}");
        Assert.Empty(game.CutTexts);
        game.Press(Localize("rate_us_improve_send"));
        game.Press(Localize("ok"));
        Win(place: 1);
        Assert.False(game.Shows<RateUsPopup>());

        void Win(int place)
        {
            UIManager.inst!.Show(new CupResultPopup(new UnclaimedCupReward { CupName = "4 Hour(s) Cup", Place = place, NumPayout = 6 }, static () => { }));
            game.Pass(1);
            game.Press(Localize("done"));
            game.ComeHome();
            game.Pass(3);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_is_thanked_for_a_letter_that_is_lost(bool isOpen)
    {
        using var game = TestGame.LoggedIn();
        game.Desktop.KnowsWhatOpens = isOpen;
        UIManager.inst!.Show(new RateUsImprovementPopup());
        game.Press(Localize("rate_us_improve_choice2"));
        game.Press(Localize("rate_us_improve_send"));
        game.WaitFor(isOpen ? "We read every message" : Links.Find("support"));
        game.Pass(1);
        game.Picture($"rating-letter-{isOpen}");
        Assert.Equal(isOpen, !game.Desktop.ClipboardText.Contains("The game runs very slow."));
        Assert.Equal(isOpen, game.Shows("We read every message"));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void The_settings_offer_it_too(string language)
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => RateUsPopupUtil.Instance.IsButtonEnabled);
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(1024, 768);
        IPageMenu.Current!.OpenPage(Page.Option);
        game.WaitFor(Localize("rate_us_rate_now"));
        game.Pass(1);
        game.Picture($"rating-settings-{language}");
        Assert.Empty(game.CutTexts);
        game.Press(Localize("rate_us_rate_now"));
        game.WaitUntil(game.Shows<RateUsPopup>);
        game.Press("stars");
        game.WaitUntil(() => !game.Shows<RateUsPopup>());
    }
}
