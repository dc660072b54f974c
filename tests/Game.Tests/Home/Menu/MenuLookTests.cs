using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Startup;
using static Quendrix.Game.Startup.LocalizeUtil;

namespace Quendrix.Game.Tests.Home.Menu;

public class MenuLookTests
{
    [Fact]
    public async Task Every_page_opens_by_its_button_in_both_languages()
    {
        using var game = await TestGame.LoggedIn();
        foreach (var language in LocalizationManager.LanguageList.Keys)
        {
            LocalizationManager.Instance.SetLanguage(language);
            game.Pass(0.5f);
            game.Press("menu");
            game.Picture($"menu-{language}");
            foreach (var page in PageRules.All.Where(static rule => !rule.IsHidden && !rule.OpensInMatch))
            {
                if (!TopMenu.Instance!.Menu.IsMainMenuShown) game.Press("menu");
                game.Press(page.Key, within: "MenuPanel");
                game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == page.Key);
                Assert.True(game.Shows(Localize(page.Key)));
                game.Picture($"page-{page.Key}-{language}");
            }
        }
    }
}
