using Quendrix.Game.Core.Localization;
using Quendrix.Game.Finance;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Finance;

public sealed class FinanceLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void All_texts_have_room(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Clock.Advance(TimeSpan.FromHours(1));
        IPageMenu.Current!.OpenPage(Page.Finance);
        game.WaitFor(Localize("finance_wages"));
        Look("overview");
        game.Find<FinancePage>().OpenPage("finance_prices");
        game.WaitFor(Localize("win_bonus"));
        game.Pass(1);
        game.Press("plus", within: "ticket_price");
        Look("prices");
        // So dear that not all seats are sold, and some who could pay find nowhere to park.
        for (var i = 0; i < 24; i++) game.Press("plus", within: "ticket_price");
        Assert.True(game.Shows(Localize("ticket_parking").Split("{2}")[1]));
        Look("parking");
        game.Find<FinancePage>().ShowsPartners = true;
        game.Find<FinancePage>().OpenPage("finance_sponsors");
        Look("sponsors");
        game.Find<FinancePage>().OpenPage("finance_tv_rights");
        Look("tv");

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"finance-{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }
}
