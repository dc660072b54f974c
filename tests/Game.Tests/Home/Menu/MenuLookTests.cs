/*
 * Opens the pages offered in the menu by their buttons, in two languages and window sizes, and
 * takes a picture of each. After each picture the list of cut texts must be empty, so a
 * translation too long for its place fails here.
 */
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;

namespace Quendrix.Game.Tests.Home.Menu;

public class MenuLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Every_page_opens_by_its_button(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Press("menu");
        Look(game, $"menu-{language}");
        // Hidden pages and those that open in a match have no button to press at this time.
        foreach (var page in PageRules.All.Where(static page => !page.IsHidden && !page.OpensInMatch))
        {
            if (!TopMenu.Instance!.Menu.IsMainMenuShown) game.Press("menu");
            game.Press(page.Key, within: "MenuPanel");
            game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == page.Key);
            Assert.True(game.Shows(Localize(page.Key)));
            Look(game, $"page-{page.Key}-{language}");
        }
    }

    private static void Look(TestGame game, string name)
    {
        game.Picture(name);
        Assert.Empty(game.CutTexts);
    }
}
